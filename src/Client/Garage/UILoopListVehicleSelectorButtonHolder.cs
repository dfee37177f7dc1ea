using Engine.Interface;
using Engine.Scenes;

namespace Client.Garage;

/// <summary>The keys of a card that the guided start asks for by name, and switches on and off.</summary>
public sealed class UILoopListVehicleSelectorButtonHolder : Component
{
    public List<DictButton> Buttons = [];

    public Button? GetTargetBtn(string btnKey) => GetDictBtn(btnKey)?.Btn;
    public DictButton? GetDictBtn(string btnKey) => Buttons.Find(entry => entry.Key == btnKey);

    public void SetActiveButtons(bool isActive)
    {
        foreach (var entry in Buttons) entry.Btn.Enabled = isActive;
    }

    /// <summary>Called while a screen is laid out.</summary>
    public void Add(string key, Button button) => Buttons.Add(new() { Key = key, Btn = button });

    [Authored]
    public sealed class DictButton
    {
        public string Key = "";
        public Button Btn = null!;

        /// <summary>The button is looked for below its own parent, and not below the holder.</summary>
        public bool NotHierarchy;
    }
}
