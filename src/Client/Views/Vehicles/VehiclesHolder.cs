using Client.Garage;
using Client.Tutorial;
using Engine.Running;
using Engine.Scenes;
using Simulation.Model;

namespace Client.Views.Vehicles;

/// <summary>Sits at the root of all vehicles. Lets them drive on when the guided start has held them back.</summary>
public sealed class VehiclesHolder : Component
{
    private const float WaitSeconds = 0.25f;

    private static VehicleHolderWaitingFlag _waitingFlag;

    public static VehiclesHolder? Instance { get; private set; }

    public static void SetActiveFlag(VehicleHolderWaitingFlag flag) => _waitingFlag = flag;
    public static bool IsWaitingActive() => _waitingFlag != VehicleHolderWaitingFlag.None;

    public void EnableWaitingVehicles() => StartRoutine(Resume(Wait.EndOfFrame));

    /// <summary>Also when the player chooses a vehicle from now on, the others drive on.</summary>
    public void InvokeEnableVehicleSimulation()
    {
        EnableWaitingVehicles();
        UIVehicleSelectorPanel.Current?.OnShowSelector = null;
    }

    /// <summary>The player has done what was asked.</summary>
    public void InvokeEnableWaitingVehicles() => ResumeAfter(VehicleHolderWaitingFlag.OnAction);

    /// <summary>The player has chosen a vehicle.</summary>
    public void EnableTutorialWaitingVehicles() => ResumeAfter(VehicleHolderWaitingFlag.OnSelectorEnd);

    protected override void OnStart()
    {
        if (!Instance.IsAlive()) Instance = this;
        UIVehicleSelectorPanel.Current?.OnHideSelector = EnableTutorialWaitingVehicles;
    }

    private static IEnumerator<Wait?> Resume(Wait wait)
    {
        yield return wait;
        SandboxData.Client?.SendEvent.SandboxSimulationState(true);
    }

    private void ResumeAfter(VehicleHolderWaitingFlag flag)
    {
        if (!TutorialTrigger.IsActive || !_waitingFlag.HasFlag(flag)) return;
        StartRoutine(Resume(Wait.Seconds(WaitSeconds)));
        UIVehicleSelectorPanel.Current?.OnShowSelector = null;
    }
}
