namespace Simulation.Configuration;

/// <summary>Reads the data files that people edit.</summary>
public static class DataFile
{
    public static T Read<T>(string assetName) where T : class
    {
        RunTimeTracker.BeginSample($"{typeof(T).Name}.GetFromJsonAsset load");
        var text = ResourcesHelper.LoadAssetString(assetName);
        RunTimeTracker.EndSample();
        if (text is null) throw new DataFileException([Missing(assetName)]);

        RunTimeTracker.BeginSample($"{typeof(T).Name}.GetFromJsonAsset deserialize");
        try { return JSON.From<T>(text) ?? throw new DataFileException([new(assetName, "", "the file is empty", $"the fields of {typeof(T).Name}")]); }
        // The reader stops at the first mistake; whoever mends the file wants to know all of them.
        catch (Exception e) when (e is not DataFileException)
        {
            throw new DataFileException(DataFileProblems.Find<T>(assetName, text, unknownKeys: false, e), e);
        }
        finally { RunTimeTracker.EndSample(); }
    }

    /// <summary>Everything in the file that doesn't fit, also the keys that nobody reads.</summary>
    public static IReadOnlyList<DataProblem> Check<T>(string assetName) where T : class =>
        ResourcesHelper.LoadAssetString(assetName) is { } text ? DataFileProblems.Find<T>(assetName, text, unknownKeys: true) : [Missing(assetName)];

    private static DataProblem Missing(string assetName) => new(assetName, "", "there is no such file", "it in the folder of the data files");
}
