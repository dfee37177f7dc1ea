using Engine.Tweening;

namespace Client.Rewards;

/// <summary>How cards are dealt and cheered, and how the keys come after them. Times are seconds.</summary>
public class CardAnimationSettings
{
    public float CardMove = 0.25f;
    public float CardStepDelay = 0.2f;
    public Ease CardMoveEase = Ease.OutBack;
    public Vector3 CardPunchScale = new(0.1f, 0.1f, 0);
    public float CardPunchDuration = 0.3f;
    public int CardPunchVibrato = 6;
    public float GlowScaleShow = 1;
    public float GlowShowDuration = 0.25f;
    public Ease GlowShowEase = Ease.OutBack;
    public Vector3 ButtonPunchScale = new(0.2f, 0.2f, 0);
    public float ButtonPunchDuration = 0.15f;
    public int ButtonPunchVibrato = 5;
}
