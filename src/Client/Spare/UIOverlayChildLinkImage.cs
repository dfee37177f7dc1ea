/*
 * Gives an overlay link the objects of the images that GetBelow finds, searched again at each
 * call.
 */
using Client.Overlays.Elements;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Spare;

public sealed class UIOverlayChildLinkImage : UIOverlayChildLink
{
    public override SceneObject[] GetChildren() => [.. Object.GetBelow<Image>().Select(image => image.Object)];
}
