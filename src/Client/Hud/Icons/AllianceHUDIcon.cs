using Client.Alliances;
using Client.Interface.Navigation;
using Client.Widgets;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;

namespace Client.Hud.Icons;

/// <summary>Leads to the alliance, or to the office that it needs, and counts down the player's task.</summary>
public sealed class AllianceHUDIcon : RestrictedHUDIcon
{
    public override int AllowedLevel => Parameters.Current.AllianceOfficeLevelInfos[0].UnlockPlayerLevel;
    public override string RestrictedName => Texts.Translate("Alliance/ALLIANCES_TEXT");

    public static AllianceHUDIcon Create(Spot place) => Create(place, new AllianceHUDIcon(), Tone.Teal, "Alliance/ALLIANCES_TEXT", doHide: true);

    public void Initialize()
    {
        restrictedElement.Set(this);
        Refresh();
        StartTimerUpdateRoutine();
        FadeIn();
    }

    public override void Refresh() => restrictedElement.Refresh();

    /// <summary>Shell: waits for the alliance's project.</summary>
    public override void UpdateTimerAction() { }

    public override void TapElement()
    {
        if (IsRestricted) return;

        if (SandboxData.Client?.AllianceOffice is not null) UIAlliancesPanel.Current?.Show();
        else UIManager.Current?.NavigateToBuild();
    }
}
