namespace Player.Piloting;

/// <summary>Cuts the link and kills the server at random, while somebody else plays on.</summary>
public sealed class Saboteur(Pilot pilot, int seed)
{
    private const int MostDeedsOfAShortCut = 6, MostDeedsOfALongCut = 120, MostDeedsInSilence = 4;

    /// <summary>After so long neither end waits for the other any more.</summary>
    private static readonly TimeSpan Estrangement = TimeSpan.FromMinutes(35);

    // Not the dice of whoever plays with the same seed.
    private readonly Dice _dice = new(~Seeds.Spread(seed));
    private IEnumerator<int>? _plot;
    private int _deedsToWait;

    /// <summary>Between two misdeeds; half as many on average.</summary>
    public int MostDeedsOfPeace { get; init; } = 150;

    public int Cuts { get; private set; }
    public int Kills { get; private set; }

    /// <summary>After each of the player's deeds.</summary>
    public void Act()
    {
        _plot ??= Plot();
        for (_deedsToWait--; _deedsToWait < 0; _deedsToWait = _plot.Current - 1) _plot.MoveNext();
    }

    /// <summary>Lets the game find its server again.</summary>
    public void Relent()
    {
        (_plot, _deedsToWait) = (null, 0);
        if (!pilot.IsLinkCut) return;
        pilot.CutLink();
        pilot.MendLink();
    }

    /// <returns>The deeds that go by before it goes on.</returns>
    private IEnumerator<int> Plot()
    {
        while (true)
        {
            yield return _dice.Range(1, MostDeedsOfPeace);
            if (_dice.Range(0, 3) == 0)
            {
                Do("the link falls silent", pilot.MuteLink);
                yield return _dice.Range(1, MostDeedsInSilence);
            }

            if (_dice.Range(0, 4) == 0) Kill();
            else Cut();
            yield return _dice.Range(0, _dice.Range(0, 4) == 0 ? MostDeedsOfALongCut : MostDeedsOfAShortCut);

            if (_dice.Range(0, 15) == 0) Do("half an hour goes by", () => pilot.Skip(Estrangement));
            Do("the link is mended", pilot.MendLink);
        }
    }

    private void Cut()
    {
        Do("the link is cut", pilot.CutLink);
        Cuts++;
    }

    private void Kill()
    {
        Do("the server is killed", pilot.KillServer);
        Kills++;
    }

    private void Do(string words, Action misdeed)
    {
        pilot.Note(words);
        misdeed();
    }
}
