using Art.Sound;
using SDL;
using static SDL.SDL3;

namespace Desktop.Sound;

/// <summary>Plays finished sounds; SDL mixes them. Without any sound device it plays into nothing, and nobody has to know.</summary>
public sealed unsafe class Speaker : IDisposable
{
    private readonly Dictionary<string, Task<float[]>> _sounds = [];
    private readonly List<(nint Stream, float[]? Again)> _playing = [];
    private readonly SDL_AudioDeviceID _device;

    public Speaker()
    {
        _device = Open();
        if (_device != 0) return;
        // starting the sound system may succeed where opening a device then fails
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy"u8);
        _device = Open();

        static SDL_AudioDeviceID Open() => SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO) ? SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null) : 0;
    }

    /// <summary>Starts making a sound in the background.</summary>
    public void Prepare(params ReadOnlySpan<string> names)
    {
        foreach (var name in names) if (!_sounds.ContainsKey(name)) _sounds[name] = Task.Run(Sounds.All[name]);
    }

    /// <summary>Plays a sound that is ready; one that is not is prepared for the next time.</summary>
    /// <param name="pitch">Also its speed: an engine at 1.3 drives faster.</param>
    public void Play(string name, float loudness = 1, float pitch = 1, bool loop = false)
    {
        Prepare(name);
        if (!_sounds[name].IsCompletedSuccessfully || _device == 0) return;
        var format = new SDL_AudioSpec { format = SDL_AudioFormat.SDL_AUDIO_F32LE, channels = 2, freq = Recording.Rate };
        var stream = SDL_CreateAudioStream(&format, null);
        SDL_SetAudioStreamGain(stream, loudness);
        SDL_SetAudioStreamFrequencyRatio(stream, pitch);
        SDL_BindAudioStream(_device, stream);
        Feed(stream, _sounds[name].Result);
        if (!loop) SDL_FlushAudioStream(stream);
        _playing.Add(((nint)stream, loop ? _sounds[name].Result : null));
    }

    public bool Ready(string name) => _sounds.TryGetValue(name, out var s) && s.IsCompletedSuccessfully;

    /// <summary>Once a frame: keeps loops going and lets go of what has ended.</summary>
    public void Update() => _playing.RemoveAll(p =>
    {
        var stream = (SDL_AudioStream*)p.Stream;
        int left = SDL_GetAudioStreamQueued(stream);
        if (p.Again is { } sound && left < Recording.Rate * 4) Feed(stream, sound);
        if (p.Again is not null || left > 0 || SDL_GetAudioStreamAvailable(stream) > 0) return false;
        SDL_DestroyAudioStream(stream);
        return true;
    });

    public void Dispose()
    {
        foreach (var (stream, _) in _playing) SDL_DestroyAudioStream((SDL_AudioStream*)stream);
        SDL_CloseAudioDevice(_device);
    }

    private static void Feed(SDL_AudioStream* stream, float[] sound)
    {
        fixed (float* p = sound) SDL_PutAudioStreamData(stream, (nint)p, sound.Length * sizeof(float));
    }
}
