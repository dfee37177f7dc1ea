/*
 * Opens the company dialog for a returning player, unless the tutorial owns the naming step.
 */
using Client.Companies;
using Client.Interface.Dialogs;
using Client.Tutorial;

namespace Client.Sequences.Returning;

/// <summary>Asks for the company's name, unless the guided start will.</summary>
public sealed class NamingExperience : DialogExperience
{
    /// <summary>
    /// Both flags must be true to skip this; a generated name not yet seen still asks.
    /// </summary>
    public override bool IsSequenceValid() =>
        !TutorialTrigger.HasNameExperienceOwnership && Player is not { HasGeneratedCompanyName: true, OldPlayerCustomNameSeen: true };

    protected override UIDialog Open()
    {
        UICompanyInformationDialog.Instance.Show();
        return UICompanyInformationDialog.Instance;
    }
}
