/*
 * Checks the written music without playing it aloud: long notes belong to their chords, chord
 * names give the right keys, and a rendered piece lasts as long as it announces.
 */
using Art.Sound;

namespace Desktop.Tests.Sound;

public class MusicTests
{
    private static readonly string[] Names = [.. Music.All.Keys];

    [TestCaseSource(nameof(Names))]
    public void NothingThatIsHeldGratesOnItsChord(string name)
    {
        var piece = Music.All[name];
        // Only notes longer than 1.01 are examined, so shorter ones may pass outside the chord.
        var strays = piece.Tune.Where(note => note.Length > 1.01 && !note.Chord.Contains(note.Key)).Select(note => $"{note.Key} in bar {note.Bar}");
        Assert.That(strays, Is.Empty);
        Assert.That(piece.Parts.SelectMany(part => part.Bars).SelectMany(bar => bar.Chords).All(chord => chord.Contains(chord.Bass) && chord.Contains(chord.Fifth)));
    }

    /// <summary>
    /// Keys count semitones, with 60 as a C. In C7/E the bass 40 is the E after the slash, and the
    /// upper keys are G, B flat, C and E.
    /// </summary>
    [TestCase("C7/E", 40, 52, new[] { 55, 58, 60, 64 })]
    [TestCase("Dm", 50, 57, new[] { 57, 62, 65 })]
    [TestCase("Bbm6", 46, 53, new[] { 55, 58, 61, 65 })]
    public void AChordIsWhatItsNameSays(string name, int bass, int fifth, int[] keys)
    {
        var chord = new Chord(name);
        Assert.That((chord.Bass, chord.Fifth), Is.EqualTo((bass, fifth)));
        Assert.That(chord.Keys, Is.EqualTo(keys));
    }

    [Test]
    public void APieceIsAsLongAsItSays()
    {
        var piece = Music.All["music-meadow"];
        // Halved because both ears share the array. Up to half the pause may be missing at the
        // end.
        Assert.That(piece.Play().Length / 2 / (double)Recording.Rate, Is.InRange(piece.Seconds - Piece.Pause / 2, piece.Seconds));
    }
}
