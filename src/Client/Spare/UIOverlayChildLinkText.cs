/*
 * Gives an overlay link the objects of the labels that GetBelow finds, searched again at each
 * call.
 */
using Client.Overlays.Elements;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Spare;

public sealed class UIOverlayChildLinkText : UIOverlayChildLink
{
    public override SceneObject[] GetChildren() => [.. Object.GetBelow<Label>().Select(label => label.Object)];
}
