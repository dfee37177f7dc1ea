namespace Client.Views.Vehicles;

/// <summary>The events that end a pause of the vehicles.</summary>
[Flags]
public enum VehicleHolderWaitingFlag { None = 0, OnSelectorEnd = 1, OnAction = 4 }
