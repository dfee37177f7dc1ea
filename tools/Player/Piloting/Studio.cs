using System.Diagnostics;
using Art;
using Art.Models;
using Art.Sound;
using Client.Country;
using Desktop.Interface;
using Desktop.Shell;
using Engine.Application;
using Engine.Interface;
using Engine.Running;
using Engine.Sound;
using Engine.Storage;

namespace Player.Piloting;

/// <summary>The game's real letters, pictures and models, without a window. One is opened only when somebody wants a picture.</summary>
public sealed class Studio : IResourceSource, IDisposable
{
    private const int SecondsOfASound = 2;

    private static readonly Typefaces Faces = new();

    private readonly ArtSource _art = new();
    private readonly (int Width, int Height) _size;
    private GameHost? _host;

    public Studio((int Width, int Height) size)
    {
        _size = size;
        Display.NativeSize = Screen.Size = new(size.Width, size.Height);
        CountryScene.IsUnwatched = true;
        UiBackend.Typesetter = new Typesetter(Faces);
        ModelTemplates.Register();
        Resources.Sources.Insert(0, this);
    }

    /// <summary>Sounds that nobody hears are not made.</summary>
    public object? Load(string path, Type type) =>
        type != typeof(AudioClip) ? _art.Load(path, type)
            : Sounds.All.ContainsKey(path) ? new AudioClip(path) { Samples = SecondsOfASound * Recording.Rate }
            : null;

    /// <summary>Takes a picture of this very moment: no frame goes by.</summary>
    public void Shoot(string file)
    {
        CountryScene.IsUnwatched = false;
        if (_host is null)
        {
            var (platform, speaker) = (App.Platform, Ears.Speaker);
            _host = new(_size.Width, _size.Height, hidden: true) { DrawsOnlyWhenAsked = true };
            (App.Platform, Ears.Speaker) = (platform, speaker);
        }
        // Models and pictures are made in the background, once a drawing has asked for them.
        for (var since = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(since).TotalSeconds < HeadlessClient.Patience; Thread.Sleep(300))
        {
            _host.Save(file);
            if (!_host.IsWaiting) return;
        }
    }

    /// <summary>Draws once more, to be measured, after a first picture has opened the window.</summary>
    public void Draw() => _host!.DrawNow();

    public void Dispose()
    {
        Resources.Sources.Remove(this);
        _host?.Dispose();
    }
}
