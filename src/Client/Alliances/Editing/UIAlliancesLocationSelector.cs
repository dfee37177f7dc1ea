using Client.Widgets;
using Simulation.Alliances;
using Simulation.Configuration;

namespace Client.Alliances.Editing;

public sealed class UIAlliancesLocationSelector : ChoiceSelector
{
    protected override List<Parameters.IDTranslation> Entries => AllianceInfo.AllRegionsTranslations;

    public void SetLocation(Parameters.IDTranslation? location) => Choose(location);

    public static UIAlliancesLocationSelector Create(Spot parent) =>
        CreateSelector(parent, new UIAlliancesLocationSelector(), "General/LOCATION_TEXT", "Earth");
}
