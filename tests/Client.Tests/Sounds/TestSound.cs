/*
 * Sets up the sound scene for a test and stands in as both its speaker and its source of
 * resources. Clips asked for by path are created on demand unless listed as missing, and whatever
 * is played is noted by name before a silent speaker takes it. Disposing removes the source and
 * unloads the resources, so that no clip leaks into the next test.
 */
using Client.Sounds;
using Engine.Running;
using Engine.Sound;
using Engine.Storage;

namespace Client.Tests.Sounds;

/// <summary>The sound manager with a speaker that notes what it plays. Every sound exists and lasts a second, unless the test takes it away.</summary>
internal sealed class TestSound : IDisposable, ISpeaker, IResourceSource
{
    private readonly SilentSpeaker _silence = new();

    public TestSound(Action? before = null)
    {
        Resources.UnloadAll();
        Resources.Sources.Add(this);
        Ears.Speaker = this;
        // Runs before the scene is built, so settings written here are already there when the
        // manager starts.
        before?.Invoke();
        SoundScene.Build();
        // These frames let the scene's own loading settle, and clearing afterwards leaves only
        // what the test causes. The list of paths asked for is kept.
        Host.Frame(SoundScene.Music.Length + 2);
        Played.Clear();
    }

    public TestHost Host { get; } = new();
    public List<string> Played { get; } = [];
    public List<string> Asked { get; } = [];
    public HashSet<string> Missing { get; } = [];

    public static AudioManager Manager => AudioManager.Instance;

    public IVoice Play(AudioClip clip, bool loop)
    {
        Played.Add(clip.Name);
        return _silence.Play(clip, loop);
    }

    public object? Load(string path, Type type)
    {
        if (type != typeof(AudioClip)) return null;
        Asked.Add(path);
        return Missing.Contains(path) ? null : new AudioClip(path);
    }

    public void Dispose()
    {
        Resources.Sources.Remove(this);
        Host.Dispose();
        Resources.UnloadAll();
    }
}
