/*
 * Turns the player's alliance task into a cargo request at the office, and takes the request down
 * again. One CreateRequest works out what is missing and hands it to the other, which keeps a
 * single request for each length. Arrivals that belong to a request push the task's progress on.
 * Each physics step checks whether the task has expired, and if so clears the request.
 */
using Simulation.Alliances;
using Simulation.Configuration;
using Simulation.Sounds;

namespace Simulation.Places;

/// <summary>The office asks for cargo only while the player has taken such a task.</summary>
public sealed partial class AllianceOfficeData
{
    public override List<Parameters.TransportableInfo> GetEndTransportables(bool includeExports) => GetWantedTransportables();

    /// <summary>Asks for what the player's task still lacks, and tells the server.</summary>
    public void CreateRequest(int previouslyCompletedProgress)
    {
        // A task in progress is a precondition: without a player, a project or a task this throws.
        var task = Sandbox.Player!.AllianceProject!.TaskInProgress!;
        // With 50 required and 20 done before, 30 are asked for; with 50 or more done, nothing is
        // created or sent.
        var missing = task.RelatedProductRequiredAmount - previouslyCompletedProgress;
        if (missing <= 0) return;

        var cargo = Parameters.Current.TransportableInfos[task.RelatedProductType!];
        CreateRequest(cargo, RequestLength.Large, missing);
        if (Sandbox.IsClient) Sandbox.SendEvent.AllianceOfficeRequestCreation(this, cargo.Type, RequestLength.Large, missing);
    }

    public void CreateRequest(Parameters.TransportableInfo transportableInfo, RequestLength length, int count)
    {
        var request = new TransportableRequest { Facility = this, TransportableInfo = transportableInfo, Length = length, TargetCount = count };
        // A request of the same length is replaced where it stands, so asking again does not
        // lengthen the list.
        var place = Requests.FindIndex(old => old.Length == length);
        if (place >= 0) Requests[place] = request;
        else Requests.Add(request);
        Presenters.Entities.OverlayChanged(this, visibility: true);
    }

    public void CheckTaskTime()
    {
        // A null anywhere along this pattern simply fails the match. It goes on matching while the
        // expired task stays, but once the list is empty the later calls do nothing.
        if (Sandbox.Player is { Alliance: not null, AllianceProject.TaskInProgress: { IsForOffice: true, IsExpired: true } })
            ClearAllianceOfficeRequest();
    }

    public void ClearAllianceOfficeRequest()
    {
        if (Requests is [var request]) CollectRequest(request, collectAll: false);
        else if (Requests.Count > 1) LogError("Invalid request count in alliance office: ", Requests.Count);
    }

    public override void CollectRequest(TransportableRequest request, bool collectAll)
    {
        // First, for the icons are brought up to date on the way.
        Requests.Remove(request);
        base.CollectRequest(request, collectAll);
    }

    public override void TransportablesArrived(TransportableRequest? request, Parameters.TransportableInfo typeInfo, int count,
        out bool vehicleRemoved)
    {
        // Goes first, because the sound below is chosen by IsCompleted as it stands after the
        // arrival. Cargo without a request brings no progress and no sound.
        base.TransportablesArrived(request, typeInfo, count, out vehicleRemoved);
        if (request is null) return;

        AllianceEventHandling.TryIncreaseTaskProgress(Sandbox, Parameters.AllianceProjectTaskType.AllianceOfficeRequest, count);
        Presenters.Sounds.Play(request.IsCompleted ? UIAudioTypes.CityRequestCompleted : UIAudioTypes.CityReceivesGoods);
    }

    public override void PhysicsTick(QelTimespan interval)
    {
        base.PhysicsTick(interval);
        CheckTaskTime();
    }
}
