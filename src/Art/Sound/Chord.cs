namespace Art.Sound;

/// <summary>A chord by its name, such as Dm7 or C7/E: which keys sound, and how it spells the notes of a tune over it.</summary>
public sealed class Chord
{
    private const string Letters = "CDEFGAB";
    private const int Octave = 12, LowestBass = 40, Lowest = 55; // keys: an E and a G

    private static readonly int[] White = [0, 2, 4, 5, 7, 9, 11];

    /// <summary>How many letters lie between two notes that are so many half-tones apart.</summary>
    private static readonly int[] LettersApart = [0, 1, 1, 2, 2, 3, 4, 4, 5, 5, 6, 6];

    /// <summary>Half-tones above the root.</summary>
    private static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["4"] = [0, 5, 7],
        ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9],
        ["7"] = [0, 4, 7, 10],
        ["m7"] = [0, 3, 7, 10],
        ["M7"] = [0, 4, 7, 11],
        ["74"] = [0, 5, 7, 10],
        ["9"] = [0, 4, 7, 2],
    };

    private readonly Dictionary<char, int> _spelling = [];

    public Chord(string name)
    {
        string[] parts = name.Split('/');
        int accidentals = parts[0].Skip(1).TakeWhile(sign => sign is '#' or 'b').Count();
        string root = parts[0][..(1 + accidentals)];
        int low = PitchOf(root);
        foreach (int up in Kinds[parts[0][root.Length..]])
            _spelling[Letters[(Letters.IndexOf(root[0]) + LettersApart[up]) % Letters.Length]] = (low + up) % Octave;
        Keys = [.. _spelling.Values.Select(pitch => AtLeast(Lowest, pitch)).Order()];
        Bass = AtLeast(LowestBass, parts.Length > 1 ? PitchOf(parts[1]) : low);
        // a chord on another note than its root has nothing above that note to go to but the same
        int fifth = (Bass + 7) % Octave;
        Fifth = _spelling.ContainsValue(fifth) ? Bass + 7 : Bass + Octave;
    }

    /// <summary>From the lowest, all within an octave: so the next chord is never far.</summary>
    public int[] Keys { get; }
    public int Bass { get; }

    /// <summary>Where the bass goes from there.</summary>
    public int Fifth { get; }

    public bool Contains(int key) => _spelling.ContainsValue(key % Octave);

    /// <summary>A tune follows the chord where that raises or lowers a note, and the key signature elsewhere.</summary>
    /// <param name="letter">From C to B.</param>
    /// <param name="flats">The letters that are a half-tone lower in the whole piece.</param>
    public int Spell(char letter, string flats) =>
        _spelling.TryGetValue(letter, out int pitch) ? pitch : White[Letters.IndexOf(letter)] - (flats.Contains(letter) ? 1 : 0);

    private static int PitchOf(string note) =>
        (White[Letters.IndexOf(note[0])] + note.Count(sign => sign == '#') - note.Count(sign => sign == 'b') + Octave) % Octave;

    private static int AtLeast(int lowest, int pitch) => lowest + ((pitch - lowest) % Octave + Octave) % Octave;
}
