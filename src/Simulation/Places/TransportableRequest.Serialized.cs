/*
 * Carries a request's saved state, the cargo as its type name, which Create looks up again.
 * LastLoad, IsPending and OnRequestCompleted aren't kept.
 */
namespace Simulation.Places;

public sealed partial class TransportableRequest
{
    public sealed class Serialized
    {
        public int CurrentCount;
        public bool IsActive;

        /// <summary>Whether it was collected; the name is older than the difference.</summary>
        public bool IsCompleted;

        public RequestLength Length;
        public int TargetCount;
        public string Transportable = "";

        public Serialized() { }

        public Serialized(TransportableRequest data)
        {
            CurrentCount = data.CurrentCount;
            IsActive = data.IsActive;
            // Reads IsCollected, because the getter of IsCompleted would run OnRequestCompleted in
            // the middle of saving.
            IsCompleted = data.IsCollected;
            Length = data.Length;
            TargetCount = data.TargetCount;
            Transportable = data.TransportableInfo.Type;
        }
    }
}
