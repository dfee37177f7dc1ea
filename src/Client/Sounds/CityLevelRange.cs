namespace Client.Sounds;

/// <summary>Levels of towns; both ends belong to it.</summary>
public readonly record struct CityLevelRange(int Start, int End)
{
    public bool Contains(int level) => level >= Start && level <= End;
}
