namespace Simulation.Configuration;

/// <summary>A data file cannot be read. The message names every mistake in it.</summary>
public sealed class DataFileException(IReadOnlyList<DataProblem> problems, Exception? cause = null)
    : Exception(string.Join(Environment.NewLine, problems), cause)
{
    public IReadOnlyList<DataProblem> Problems { get; } = problems;
}
