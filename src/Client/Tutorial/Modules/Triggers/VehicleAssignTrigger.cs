namespace Client.Tutorial.Modules.Triggers;

/// <summary>The last vehicle is sent; the key says where.</summary>
public sealed class VehicleAssignTrigger : Trigger;
