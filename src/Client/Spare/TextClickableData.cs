using Client.Interface.Controls;

namespace Client.Spare;

/// <summary>Tells its owner which link was clicked, and where.</summary>
public sealed class TextClickableData : LinkText
{
    public Action<int, Vector2>? linkTapped;

    public override void TapLink(int index, Vector2 position) => linkTapped?.Invoke(index, position);
}
