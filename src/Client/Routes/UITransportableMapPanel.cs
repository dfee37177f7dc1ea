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
    public Label Heading = null!, Hint = null!;

    /// <summary>Hidden; there are as many copies as the longest chain has links.</summary>
    public ColumnLayout LayerTemplate = null!;

    private readonly List<SceneObject> _layerParents = [];
    private readonly Dictionary<Parameters.TransportableInfo, RoundKey> _keys = [];

    /// <summary>What stands at one depth of the chains, the last chain's first. What several chains share is there once for each.</summary>
    /// <param name="index">0 for the product.</param>
    /// <param name="weave">Its chains.</param>
    /// <param name="maxCount">The greatest depth that there is.</param>
    public static Parameters.TransportableInfo[] GetItemsOfIndex(int index, Weave weave, out int maxCount)
    {
        maxCount = weave.Count == 0 ? 0 : weave.Max(static chain => chain.Count) - 1;
        return [.. weave.Where(chain => index < chain.Count).Select(chain => chain[index]).Reverse()];
    }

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
        key.Clicked.Add(() => SetContents(cargo));
    });

    public void SetContents(Parameters.TransportableInfo transportable)
    {
        foreach (var (cargo, key) in _keys) key.IsChosen = cargo == transportable;
        var weave = TransportableUtility.GetWeaveStrings(transportable);
        Heading.Say(GetName(transportable));
        Hint.Say("Routes/CHAIN_RAW").SetActive(weave.Count == 0);

        var layers = weave.Count == 0 ? 0 : weave.Max(static chain => chain.Count);
        _layerParents.Clear();
        LayerTemplate.ShowEach(Enumerable.Range(0, layers), (holder, _) => _layerParents.Insert(0, holder.Object));
        for (var layer = 0; layer < layers; layer++)
        {
            var entries = GetItemsOfIndex(layer, weave, out var maxCount);
            SetLayerContents(layer, maxCount, entries);
        }
    }

    /// <summary>A short layer is filled up with empty places.</summary>
    public void SetLayerContents(int layerIndex, int maxCount, Parameters.TransportableInfo[] entries)
    {
        var holder = _layerParents[layerIndex];
        holder.GetFirstBelow<Marker>(evenInactive: true)!.SetActive(layerIndex > 0);
        holder.GetFirstBelow<Amount>(evenInactive: true)!.ShowEach(Enumerable.Range(0, Math.Max(maxCount, entries.Length)), (slot, i) =>
        {
            var cargo = entries.ElementAtOrDefault(i);
            slot.Picture.Sprite = cargo?.GetObjectInfo()?.IconAndBackgroundSprite;
            slot.Picture.SetActive(cargo is not null);
            slot.Value.Say(cargo is null ? "" : GetName(cargo));
            slot.Get<UiGroup>()!.Alpha = cargo is null ? 0.25f : 1;
        });
    }

    private static Term GetName(Parameters.TransportableInfo cargo) => Term.Of(() => LocalizationHelper.GetLocalizedName(cargo));
}
