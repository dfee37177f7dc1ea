using Engine.Scenes;
using Engine.Tweening;

namespace Client.Shopping.Cards;

/// <summary>Turns a card over: one face narrows to nothing, and the other widens in its place.</summary>
public static class CardFlip
{
    private const float HalfSeconds = 0.12f;

    private static readonly Vector3 EdgeOn = new(0, 1, 1);

    public static Sequence Turn(SceneObject toHide, SceneObject toShow)
    {
        toShow.LocalScale = EdgeOn;
        return Tweens.Sequence()
            .Append(toHide.ScaleTo(EdgeOn, HalfSeconds).SetEase(Ease.InQuad))
            .AppendCallback(Swap)
            .Append(toShow.ScaleTo(Vector3.One, HalfSeconds).SetEase(Ease.OutQuad));

        void Swap()
        {
            toHide.SetActive(false);
            toShow.SetActive(true);
        }
    }
}
