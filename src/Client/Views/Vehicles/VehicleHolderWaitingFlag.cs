namespace Client.Views.Vehicles;

/// <summary>What ends a pause of the vehicles.</summary>
[Flags]
public enum VehicleHolderWaitingFlag { None = 0, OnSelectorEnd = 1, OnAction = 4 }
