namespace QELLib.Times;

/// <summary>The "Ticks" of older files are milliseconds, whatever their name says.</summary>
public sealed class TimestampConverter() : MillisecondsConverter<Timestamp>("Ticks")
{
    protected override Timestamp Create(long milliseconds) => new(milliseconds);
    protected override long MillisecondsOf(Timestamp value) => value.Milliseconds;
}
