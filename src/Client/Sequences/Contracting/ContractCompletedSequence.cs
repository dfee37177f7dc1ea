using Client.Contracts;
using Client.Hud;
using Client.Sequences.Steps;

namespace Client.Sequences.Contracting;

/// <summary>Fills the bar of a finished contract and deals its rewards. The dialog stays open for its OK, which collects them.</summary>
public sealed class ContractCompletedSequence : BaseGameplaySequence
{
    public ContractCompletedSequence(ContractCompletedDialog source) => Steps =
    [
        new ContractCompletedShowAnimation(source),
        new ContractCompletedFadeOut(source),
        new ContractCompletedCardsMove(source),
        new ContractCompletedCardPhase(source),
        new SequenceCallback(() => source.ShowButtons(withAd: source.IgContractSlot!.IgContract!.GetReward()?.SC > 0)),
    ];

    public override void StartSequence()
    {
        base.StartSequence();
        QuietenHud();
    }

    public override void CompleteSequence()
    {
        base.CompleteSequence();

        // The rest of the HUD comes back when the dialog closes: until then it would stand under its keys.
        Hud?.ToActivateBtnHUD(HUDFlags.All);
    }
}
