namespace Engine.Sound;

/// <summary>One clip that is being played.</summary>
public interface IVoice
{
    /// <summary>False after its end. A loop has none.</summary>
    bool IsPlaying { get; }

    /// <param name="loudness">1 is as recorded.</param>
    /// <param name="pitch">Also its speed.</param>
    /// <param name="pan">-1 left, 1 right.</param>
    void Tune(float loudness, float pitch, float pan);

    void Stop();
}
