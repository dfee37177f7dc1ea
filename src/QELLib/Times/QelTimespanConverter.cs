/*
 * Stores a QelTimespan as its milliseconds, and finds them under "Millis" in older objects.
 */
namespace QELLib.Times;

public sealed class QelTimespanConverter() : MillisecondsConverter<QelTimespan>("Millis")
{
    protected override QelTimespan Create(long milliseconds) => new(milliseconds);
    protected override long MillisecondsOf(QelTimespan value) => value.Milliseconds;
}
