using Client.Interface.Tooltips;
using Client.Shopping.Bundles;
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Players;

namespace Client.Hud.Offers;

/// <summary>The orange key of one offer. While it is hidden it leads nowhere.</summary>
public abstract class OfferSlot : Component, UIDynamicItemHUDManager.IVisibilityToggle
{
    public Image IconImage = null!;

    /// <summary>The offer is new; it has been there for a while, and glows.</summary>
    public Ribbon NewParentGo = null!;
    public Image NewNotification = null!;

    private Action? _onElementTap;

    public bool HasData { get; private set; }

    public static T Create<T>(Spot column, Term name) where T : OfferSlot, new()
    {
        var place = Part.Box(column, "offer").Wide(64).High(64).Hidden();
        var slot = new T { NewNotification = Part.Picture(place, "rays").Centered(110, 110).Tinted(Palette.Sunshine).Turning(20).Hidden() };
        var key = Key.CreateSquare(place, Tone.Orange, "").Filling().Named(typeof(T).Name).WithName(name).Calling(slot.TapElement);
        slot.IconImage = Part.Slot(key.Content).Centered(50, 50).Free();
        slot.NewParentGo = Ribbon.Create(key, Tone.Purple, "Hud/NEW").At(Alignment.UpperCenter, 0, -19).Hidden();
        return place.Object.Add(slot);
    }

    public void Show() => Object.SetActive(true);

    public void Hide()
    {
        Object.SetActive(false);
        _onElementTap = null;
    }

    public void ToggleVisibility(bool state)
    {
        if (state) Show();
        else Hide();
    }

    public void TapElement() => _onElementTap?.Invoke();

    protected static bool IsReminded(Parameters.UIReminderType type, string id) => PlayerData.Client?.UIReminders.IsActive(type, id) == true;
    protected static void OpenBundles(BundleType type, int typeIndex = 0) => UIBundleView.Current?.Open(type, typeIndex);

    /// <param name="icon">The picture that it shows.</param>
    /// <param name="id">The offer's ID, by which the player's reminders know it.</param>
    /// <param name="action">The deed of a click.</param>
    protected void Fill(Sprite? icon, string id, Action? action)
    {
        (HasData, IconImage.Sprite, _onElementTap) = (true, icon, action);
        IconImage.SetActive(icon is not null);
        NewParentGo.SetActive(IsReminded(Parameters.UIReminderType.NewTag, id));
    }

    protected void Clear()
    {
        (HasData, IconImage.Sprite) = (false, null);
        Hide();
    }
}
