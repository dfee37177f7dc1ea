using Simulation.Alliances;

namespace Client.Alliances.Boosts;

/// <summary>A view on which the player chooses an amount of each of the three supplies.</summary>
public abstract class SupplySheet : AllianceSheet
{
    public List<SupplySlider> Sliders = [];

    protected AlliancePriceTriple Amounts => SupplySlider.GetAmounts(Sliders);

    public void ChangeNotebookValue(float pieces) => ChangeValue(Sliders[0], (int)pieces);
    public void ChangePhoneValue(float pieces) => ChangeValue(Sliders[1], (int)pieces);
    public void ChangeLaptopValue(float pieces) => ChangeValue(Sliders[2], (int)pieces);

    public abstract void OnAllianceCurrenciesChanged(string profileID, AlliancePriceTriple amount);

    /// <summary>The slider has been moved to so many pieces.</summary>
    protected abstract void ChangeValue(SupplySlider slider, int pieces);

    protected override void OnCreated()
    {
        AllianceEventHandling.AllianceCurrenciesChanged += OnAllianceCurrenciesChanged;
        Sliders[0].Row.Slider.ValueChanged.Add(ChangeNotebookValue);
        Sliders[1].Row.Slider.ValueChanged.Add(ChangePhoneValue);
        Sliders[2].Row.Slider.ValueChanged.Add(ChangeLaptopValue);
    }

    protected override void OnDestroyed() => AllianceEventHandling.AllianceCurrenciesChanged -= OnAllianceCurrenciesChanged;
}
