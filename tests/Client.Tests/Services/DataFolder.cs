using Client.Services.Platform.Local;
using Engine.Application;

namespace Client.Tests.Services;

/// <summary>A real folder for the services' files. It outlasts the runs of the game inside one test.</summary>
internal sealed class DataFolder : IDisposable
{
    private readonly string _before = App.DataFolder;
    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("services");

    public DataFolder() => App.DataFolder = _folder.FullName;

    public string PathOf(string name) => Path.Combine(_folder.FullName, name);

    public string Read(string name)
    {
        LocalFiles.Finish();
        return File.ReadAllText(PathOf(name));
    }

    public void Dispose()
    {
        LocalFiles.Finish();
        App.DataFolder = _before;
        _folder.Delete(recursive: true);
    }
}
