using Client.Interface.Navigation;
using Client.Overlays;
using Client.Widgets;
using Engine.Scenes;
using Simulation.Vehicles;

namespace Client.EntityDialogs;

/// <summary>
/// The small dialog of a thing on the map. The overlays keep one open at most: they give it place, context, data and callbacks,
/// in this order, and then show it.
/// </summary>
public abstract class UIDataDialogBase : Component, ISandboxEventTarget
{
    /// <summary>The reason for which the thing was picked.</summary>
    public enum Context { Normal, Remove, Refill, Move }

    [NotAuthored] public Context DialogContext { get; set; }
    [NotAuthored] public Vector2 LocalPosition { get; set; }
    [NotAuthored] public Action? OnHide { get; set; }

    // Each dialog says what these two follow on.
    [NotAuthored] public Action? Action1 { get; set; }
    [NotAuthored] public Action? Action2 { get; set; }

    public bool IsVisible => Object.ActiveSelf;

    /// <summary>The click that closes it does nothing else, so the selection stays.</summary>
    public virtual bool BlockDeselectIfVisible => true;

    /// <summary>The dialog stands in the world and follows its thing.</summary>
    public virtual bool IsWorld => false;

    /// <summary>The dialog waits for the server.</summary>
    public virtual bool IsPending => false;

    public void SetPosition(Vector2 position) => LocalPosition = position;
    public virtual void SetContext(Context context) => DialogContext = context;
    public abstract void SetData(IOverlayData? data);

    /// <summary>In place of a thing on the map, for the one dialog that is about an offer.</summary>
    public virtual void SetOffer(RepairedVehicleUIVehicleData offer) => throw new NotSupportedException($"{this} shows no offers");

    public abstract void Show();
    public abstract void Hide();

    /// <summary>In each frame while it is open.</summary>
    public abstract void UpdatePosition();

    public abstract void Refresh();

    /// <summary>The server has answered.</summary>
    public virtual void StopPending() { }

    internal abstract void Wear(Frame frame, GameState state);
}
