/*
 * Chooses the objects of the labels below it as the graphics that UIOverlayChildLink moves.
 */
using Engine.Interface;
using Engine.Scenes;

namespace Client.Overlays.Elements;

public sealed class UIOverlayChildLinkText : UIOverlayChildLink
{
    public override SceneObject[] GetChildren() => [.. Object.GetBelow<Label>().Select(label => label.Object)];
}
