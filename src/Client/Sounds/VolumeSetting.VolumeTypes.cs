/*
 * Says which volume a VolumeSetting controls; the name is part of a stored setting's key, so
 * renaming a member loses the kept volume.
 */
namespace Client.Sounds;

public sealed partial class VolumeSetting
{
    public enum VolumeTypes { None, Music, SFX }
}
