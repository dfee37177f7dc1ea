using Client.Rewards;
using Engine.Interface;
using Engine.Scenes;
using Engine.Tweening;
using Simulation.Contracts;

namespace Client.Contracts;

/// <summary>Shell: a finished contract with its stars, and then its rewards as cards.</summary>
public sealed partial class ContractCompletedDialog : RewardDialogBase
{
    public SceneObject ContractAnimationContainer = null!;
    public UiGroup ContainerCanvasGroup = null!;
    public UIContractCompletedElement BigContractElement = null!;

    public static ContractCompletedDialog? Current => null;

    public InGameContractSlot? IgContractSlot { get; private set; }
    public AnimationSettings Animation { get; } = new();
    public override CardAnimationSettings CardAnimation => Animation;

    public void ShowContractCompleteSequence(InGameContractSlot slot) { }
    public override void SetCards() => LayOutCards();

    public sealed class AnimationSettings : CardAnimationSettings
    {
        public float ContainerShowScale = 1.25f;
        public float ContainerShowDuration = 0.25f;
        public Ease ContainerScaleShowEase = Ease.InQuart;
        public float ContainerHideScale = 0.5f;
        public float ContainerHideDuration = 0.25f;
        public Ease ContainerScaleHideEase = Ease.OutQuart;
        public float ContainerFadeDelay = 0.15f;
        public float ContainerFadeDuration = 0.2f;
        public float ProgressBarDuration = 1.5f;
    }
}
