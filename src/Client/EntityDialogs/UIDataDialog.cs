using Client.Interface.Navigation;
using Client.Overlays;
using Client.Sounds;
using Engine.Scenes;
using Simulation.Sounds;

namespace Client.EntityDialogs;

/// <summary>The dialog of one kind of thing on the map.</summary>
public abstract partial class UIDataDialog<T> : UIDataDialogBase where T : class, IOverlayData
{
    public GameState GameUIState;
    public UpgradeContext CurrentUpgradeContext;

    /// <summary>Whether an upgrade is for this one or for all of its kind.</summary>
    public enum UpgradeContext { Single, All }

    /// <summary>Set before the first showing.</summary>
    [NotAuthored] public T DialogData { get; protected set; } = null!;

    public virtual ref GameState GameState => ref GameUIState;

    public override void SetData(IOverlayData? data) => DialogData = (T)data!;

    public override void Show()
    {
        AudioManager.Current?.PlayOneShot(UIAudioTypes.OpenVar1);
        Object.SetActive(true);
    }

    public override void Hide()
    {
        AudioManager.Current?.PlayOneShot(UIAudioTypes.CloseVar1);
        Object.SetActive(false);
        OnHide?.Invoke();
    }

    public override void UpdatePosition()
    {
        if (IsWorld) Object.Position = DialogData.WorldPosition;
        else Object.LocalPosition = Vector3.Zero;
    }

    /// <summary>An upgrade on offer.</summary>
    /// <param name="Level">To which.</param>
    /// <param name="Cost">For all of them.</param>
    /// <param name="Count">How many things it concerns.</param>
    /// <param name="UpgradeAction">What its key runs.</param>
    /// <param name="IDs">Of these things.</param>
    public record struct UpgradeData(int Level, long Cost, int Count, Action<UpgradeData>? UpgradeAction, List<int> IDs);
}
