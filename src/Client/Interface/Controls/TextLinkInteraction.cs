using Engine.Application;
using Engine.Interface;

namespace Client.Interface.Controls;

/// <summary>Opens the address of the link that is clicked.</summary>
public sealed class TextLinkInteraction : LinkText
{
    public bool OpenURL;

    public static void OpenLinkURL(TextLink linkInfo) => App.OpenAddress(linkInfo.Id);

    public override void TapLink(int index, Vector2 position)
    {
        if (OpenURL) OpenLinkURL(GetLink(index));
    }
}
