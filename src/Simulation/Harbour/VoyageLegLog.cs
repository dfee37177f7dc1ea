namespace Simulation.Harbour;

/// <summary>Writes in advance what will happen during one leg of a voyage.</summary>
public abstract class VoyageLegLog(ShipData shipData) : VoyageLogStatusBase(shipData)
{
    /// <summary>Counted from the departure.</summary>
    protected QelTimespan StartTime { get; private set; }

    /// <summary>Counted from the departure.</summary>
    protected QelTimespan EndTime { get; private set; }

    protected QelTimespan DurationTime => EndTime - StartTime;

    public void SetLogRange(QelTimespan start, QelTimespan end) => (StartTime, EndTime) = (start, end);

    public abstract void GenerateMessages();
}
