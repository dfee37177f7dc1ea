using Client.Sequences.Returning;

namespace Client.Spare;

/// <summary>Serves to try out the chain: it always plays, and holds up the others until somebody ends it.</summary>
public sealed class TestReturnExperiencePanel : BaseReturnExperienceElement
{
    public override bool IsSequenceValid() => true;

    protected override void Play(bool filterRequests, bool disableCameraDragging) => Object.SetActive(true);
}
