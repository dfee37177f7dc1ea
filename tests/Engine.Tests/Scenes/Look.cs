/*
 * Bundles authored public fields, of which tint and curve start filled and the references start
 * null.
 */
using Engine.Pictures;
using Engine.Scenes;

namespace Engine.Tests.Scenes;

[Authored]
public sealed class Look
{
    public Sprite? Icon;
    public Color Tint = Color.White;
    public AnimationCurve Curve = new();
    [Optional] public SceneObject? Anchor;
}
