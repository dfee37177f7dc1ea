using Client.Interface.Dialogs;
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Vehicles;
using Weave = System.Collections.Generic.List<System.Collections.Generic.List<Simulation.Configuration.Parameters.TransportableInfo>>;

namespace Client.Routes;

/// <summary>All kinds of cargo, and what the chosen one is made of: in layers, from the raw goods at the left to itself at the right.</summary>
public sealed partial class UITransportableMapPanel : UIDialog<UITransportableMapPanel>
{
    public RoundKey ListItem = null!;
    public Label Heading = null!, About = null!, Hint = null!;

    /// <summary>Hidden; there are as many copies as the longest chain has links.</summary>
    public ColumnLayout LayerTemplate = null!;

    private readonly Dictionary<Parameters.TransportableInfo, RoundKey> _keys = [];

    /// <summary>The product's layer first.</summary>
    private List<SceneObject> LayerParents { get; } = [];

    /// <summary>
    /// The goods at one depth of the chains, the last chain's first; depth 0 is the product.
    /// A chain that is too short leaves a gap, so that each line of the page reads as one chain.
    /// </summary>
    public static Parameters.TransportableInfo?[] GetItemsOfIndex(int index, Weave weave) =>
        [.. weave.Select(chain => chain.ElementAtOrDefault(index)).Reverse()];

    public override void Show(bool visualize = true)
    {
        base.Show(visualize);
        SetListContents();
    }

    public void SetListContents() => ListItem.ShowEach(Parameters.Current.TransportableInfos.Values, (key, cargo) =>
    {
        _keys[cargo] = key.WithName(GetName(cargo));
        key.Picture.Sprite = cargo.GetObjectInfo()?.IconAndBackgroundSprite;
        key.Clicked.Clear();
        key.Clicked.Add(() => OnTransportableSelected(cargo));
    });

    public void OnTransportableSelected(Parameters.TransportableInfo transportable)
    {
        foreach (var (cargo, key) in _keys) key.IsChosen = cargo == transportable;
        SetContents(transportable);
    }

    public void SetContents(Parameters.TransportableInfo transportable)
    {
        var weave = TransportableUtility.GetWeaveStrings(transportable);
        Heading.Say(GetName(transportable));
        About.Say(Term.Of(() => LocalizationHelper.GetLocalizedDesc(transportable)));
        Hint.Say("Routes/CHAIN_RAW").SetActive(weave.Count == 0);

        var layers = weave.Count == 0 ? 0 : weave.Max(static chain => chain.Count);
        LayerParents.Clear();
        LayerTemplate.ShowEach(Enumerable.Range(0, layers), (holder, _) => LayerParents.Insert(0, holder.Object));
        for (var layer = 0; layer < layers; layer++) SetLayerContents(layer, GetItemsOfIndex(layer, weave));
    }

    public void SetLayerContents(int layerIndex, Parameters.TransportableInfo?[] entries) =>
        LayerParents[layerIndex].GetFirstBelow<Amount>(evenInactive: true)!.ShowEach(entries, (slot, cargo) =>
        {
            slot.Picture.Sprite = cargo?.GetObjectInfo()?.IconAndBackgroundSprite;
            slot.Value.Say(cargo is null ? "" : GetName(cargo));
            foreach (var part in slot.Object.Children) part.SetActive(cargo is not null);
            if (layerIndex == 0) slot.Object.GetFirstBelow<Marker>(evenInactive: true)!.SetActive(false);
        });

    private static Term GetName(Parameters.TransportableInfo cargo) => Term.Of(() => LocalizationHelper.GetLocalizedName(cargo));
}
