/*
 * Builds the dialog's scene objects and hands them to the fields that the other half of the class
 * fills and animates.
 */
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Running;

namespace Client.Contracts;

public sealed partial class ContractCompletedDialog
{
    [Screen(ScreenOrder.Celebrations)]
    public static ContractCompletedDialog Create(Spot parent)
    {
        var frame = Frame.Show(parent);
        var dialog = Furnish(frame, new ContractCompletedDialog());
        // This key leads to the payment of the reward, so it must stay wired to the method that
        // also closes the dialog.
        dialog.FinalOKButton.Calling(dialog.FinishContractCompleteSequence);

        // Container and group sit on one object, so rays, title and row can be moved, scaled and
        // faded as one.
        var all = Part.Box(frame.Content, "contract").Centered(1000, 520);
        (dialog.ContractAnimationContainer, dialog.ContainerCanvasGroup) = (all.Object, all.Object.Add<UiGroup>());
        Part.Picture(all, "rays").Centered(760, 760).Tinted(Palette.Sunshine).Turning(-12);
        (TextStyle.Large with { Size = 60 }).Write(all, "Contracts/FULFILLED", Alignment.MiddleCenter).Edged(Tone.Gold).Across(Edge.Top, 10, 90);
        dialog.BigContractElement = UIContractCompletedElement.Create(all).Centered(920, 250);
        return dialog;
    }

    [Preview("contract-completed")]
    private static void ShowTwoStars()
    {
        var company = Sample.Company();
        // Expired at 0.8 of the way, it is over without being full.
        UIContractsView.AddSample(company, slot: 0, share: 0.8f).Expire();
        Sample.Screen<ContractCompletedDialog>().ShowContractCompleteSequence(company.ContractSlots[0]);
    }
}
