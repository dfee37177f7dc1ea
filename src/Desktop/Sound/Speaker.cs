using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Art.Sound;
using Engine.Logs;
using Engine.Sound;
using SDL;
using static SDL.SDL3;

namespace Desktop.Sound;

/// <summary>Plays the game's sounds on the system's device. Without any device it plays into nothing, and nobody has to know.</summary>
public sealed unsafe class Speaker : ISpeaker, IDisposable
{
    [ThreadStatic] private static float[]? _buffer;

    private readonly Mixing _mixing = new();
    private readonly SDL_AudioStream* _stream;
    private GCHandle _self;

    public Speaker()
    {
        SoundSystemLog.Silence();
        _self = GCHandle.Alloc(_mixing);
        _stream = Open();
        if (_stream == null)
        {
            Log.Line($"There is no sound device, so the game stays silent ({SDL_GetError()}).");
            // starting the sound system may succeed where opening a device then fails
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
            SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy"u8);
            _stream = Open();
        }
        if (_stream != null) SDL_ResumeAudioStreamDevice(_stream);
    }

    /// <summary>Seconds played so far.</summary>
    public double Time => _mixing.Played / (double)Recording.Rate;

    public bool HasDevice => _stream != null;

    public IVoice Play(AudioClip clip, bool loop)
    {
        if (SoundBook.Find(clip.Name) is not { } sound || _stream == null) return new SilentSpeaker().Play(clip, loop);
        var voice = new Voice(sound, loop);
        _mixing.Add(voice);
        return voice;
    }

    /// <summary>Stands still while the game does.</summary>
    public void Pause(bool paused)
    {
        if (_stream == null) return;
        if (paused) SDL_PauseAudioStreamDevice(_stream);
        else SDL_ResumeAudioStreamDevice(_stream);
    }

    public void Dispose()
    {
        if (_stream != null) SDL_DestroyAudioStream(_stream);
        _self.Free();
    }

    private SDL_AudioStream* Open()
    {
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)) return null;
        var format = new SDL_AudioSpec { format = SDL_AudioFormat.SDL_AUDIO_F32LE, channels = 2, freq = Recording.Rate };
        return SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Fill, GCHandle.ToIntPtr(_self));
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(nint mixing, SDL_AudioStream* stream, int wanted, int total)
    {
        int samples = wanted / sizeof(float) / 2 * 2;
        if (samples <= 0) return;
        if (_buffer is null || _buffer.Length < samples) _buffer = new float[samples * 2];
        var part = _buffer.AsSpan(0, samples);
        ((Mixing)GCHandle.FromIntPtr(mixing).Target!).Fill(part);
        fixed (float* p = part) SDL_PutAudioStreamData(stream, (nint)p, samples * sizeof(float));
    }
}
