using Client.Country;
using Engine.Logs;
using Engine.Scenes;
using Engine.Sound;
using Engine.Storage;
using Simulation.Configuration;

namespace Client.Sounds;

/// <summary>Builds what plays in the player's world: the manager, the music, and what the country sounds like from place to place.</summary>
public static class SoundScene
{
    /// <summary>In their order; the first one greets beginners.</summary>
    public static readonly string[] Music =
    [
        "music-calm", "music-meadow", "music-road", "music-harbour", "music-evening", "music-workshop", "music-night", "music-market",
    ];

    /// <summary>Points of the coast from one that sounds like the sea to the next.</summary>
    private const int CoastStep = 3;

    /// <summary>Metres from which something is heard, and from which the sea is.</summary>
    private const float Earshot = 130, EarshotOfSea = 220;

    public static void Build()
    {
        var root = new SceneObject("Audio");
        var manager = new AudioManager
        {
            SoundEffectsSource = AddSource(root, "effects", MixerGroup.UI),
            MusicSource = AddSource(root, "music", MixerGroup.Music),
            Group = MixerGroup.Low,
            // from high above, wind covers what is on the ground
            LowCurve = new(new Keyframe(0, 0), new Keyframe(0.4f, -3, -10, -10), new Keyframe(1, -10)),
            HighCurve = new(new Keyframe(0, -3), new Keyframe(1, 0)),
        };
        root.Add(manager);
        AddMusic(manager, 0);
    }

    /// <summary>Waves along the coast, birds in the woods, the volcano, and the wind over all of it.</summary>
    public static void BuildSurroundings()
    {
        var root = new SceneObject("Surroundings");
        var plan = CountryScene.Form.Plan;
        for (var i = 0; i < plan.Coast.Count; i += CoastStep)
            Place(root, AudioHelper.SFX3DAmbientClipName.Shore, At(plan.Coast[i])).FarDistance = EarshotOfSea;
        foreach (var wood in plan.Woods) Place(root, AudioHelper.SFX3DAmbientClipName.Forest, MiddleOf(wood));
        foreach (var peak in CountryScene.Form.Peaks)
            if (peak.IsVolcano) Place(root, AudioHelper.SFX3DAmbientClipName.Volcano, peak.At.X0Y());
        Place(root, AudioHelper.SFX3DAmbientClipName.Wind, Vector3.Zero).SpatialBlend = 0;
    }

    private static AudioSource AddSource(SceneObject parent, string name, MixerGroup group)
    {
        var source = new SceneObject(name, parent).Add<AudioSource>();
        source.Group = group;
        return source;
    }

    /// <summary>One after the other, so that they keep their order.</summary>
    private static void AddMusic(AudioManager manager, int index)
    {
        if (index == Music.Length) return;
        Resources.LoadAsync<AudioClip>(Music[index], clip =>
        {
            manager.MusicClips.Add(clip);
            AddMusic(manager, index + 1);
        }, () => Log.Error($"There is no music {Music[index]}"));
    }

    private static AudioSource Place(SceneObject parent, AudioHelper.SFX3DAmbientClipName clip, Vector3 at)
    {
        var place = new SceneObject($"{clip}", parent) { Position = at };
        place.SetActive(false);
        var source = place.Add<AudioSource>();
        (source.Loop, source.SpatialBlend, source.NearDistance, source.FarDistance) = (true, 1, 10, Earshot);
        // neighbours that keep in step would sound like one
        source.Pitch = 0.9f + 0.2f * (place.SiblingIndex * 7 % 11 / 10f);
        place.Add(new WorldAudioClipFetcher { Clip = clip });
        place.SetActive(true);
        return source;
    }

    private static Vector3 At(float[] point) => new(point[0], 0, point[1]);
    private static Vector3 MiddleOf(Landscape.Outline patch) =>
        patch.Points.Aggregate(Vector3.Zero, static (sum, point) => sum + At(point)) / patch.Points.Count;
}
