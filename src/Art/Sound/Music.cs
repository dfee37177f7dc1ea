using static Art.Sound.Players;

namespace Art.Sound;

/// <summary>
/// The music that is played while somebody runs his company. Each piece has a first tune, another one on other chords, and a return that others
/// play. All are in F, C or D minor, as are the sounds of the interface.
/// </summary>
public static class Music
{
    public static readonly IReadOnlyDictionary<string, Piece> All = new Dictionary<string, Piece>
    {
        ["music-calm"] = Calm(),
        ["music-road"] = Road(),
        ["music-market"] = Market(),
        ["music-evening"] = Evening(),
        ["music-harbour"] = Harbour(),
        ["music-meadow"] = Meadow(),
        ["music-night"] = Night(),
        ["music-workshop"] = Workshop(),
    };

    private static Piece Calm()
    {
        const string chords = "F C/E Dm7 BbM7 F/A Bb Gm7+C7 F", tune = "c-a-..ga g---..c- d-c-a-.. f-g-a--- c---d-e- F---d-b- d-b-c-g- f------.";
        return new(92, 4, "B", new("1--.5-1.", "02131231", "o.i.x.ii"),
            new("FM7 C/E Dm7 BbM7", Quiet),
            new("F C/E Dm7 BbM7 F/A C/E Gm7 C7", Trio, Lead.Keys, "c-a-..ga g---..c- d-c-a-.. f-g-a--- c-a-..ga g---..c- d-c-b-a- g------."),
            new(chords, Players.All, Lead.Keys, tune),
            new("Dm7 Am7 BbM7 F/A Gm7 Dm7 BbM7 C74+C7", Trio, Lead.Vibes, "a---d-c- e---c-.. d---F-d- c-----.. b---d-c- a---f-.. d-c-b-d- c------."),
            new(chords, Players.All | Second, Lead.Flute, tune),
            new("Bb F/A Gm7 C7 F F", Trio, Lead.Keys, "d---c-b- c---a-.. b---a-g- c---b-g- a-----g- f-------"));
    }

    private static Piece Road()
    {
        const string first = "F Dm Bb C7 F Dm7 Bb C7", firstTune = "c.cdc-a- f.fga-.. b.abd-b- c---g-a- c.cdF-d- c.aga-f- d.dcb-d- g---..c-";
        const string second = "F Dm Bb C7 F Dm7 Bb+C7 F", secondTune = "c.cdc-a- f.fga-.. b.abd-b- c---g-a- c.cdF-G- A-G-F-d- d.dcb-g- a-g-f-..";
        return new(116, 4, "B", new("1.1.5.1.", "0.*.1.*2", "o.x.o.xi"),
            new("F Bb/F F C7", Bass | Strings | Drums),
            new(first, Players.All, Lead.Guitar, firstTune),
            new(second, Players.All | Bells, Lead.Guitar, secondTune),
            new("Bb C Am Dm Gm C7 F F7", Trio, Lead.Keys, "d-d.c-b- e-e.d-c- c-e.d-c- F---a-.. b-b.a-g- e-d-c-b- a---c-.. a-c-e-.."),
            new("Bb C Am Dm Gm Bb C74 C7", Players.All, Lead.Keys, "d-d.c-b- e-e.d-c- c-e.d-c- F-e-d-F- G-F-d-b- d-F-d-b- c-d-F-G- G---e-.."),
            new(first, Trio, Lead.Flute, firstTune),
            new(second, Players.All | Second, Lead.Guitar, secondTune),
            new("Bb F/A Gm7+C7 F", Players.All, Lead.Guitar, "d-F-d-b- c-F-c-a- d-b-c-g- f-------"));
    }

    private static Piece Market()
    {
        const string chords = "F F C7 C7 Bb C7 F C7 F F C7 C7 Bb C7 F F";
        const string first = "c-a-c- F---c- b-g-b- e---c- d-b-d- c-b-g- a---f- g-c-.. c-a-c- F---G- G-e-b- g---c- d-F-d- e-c-g- a-g-f- f---..";
        const string second = "A-F-c- a---c- G-e-c- b---c- F-d-b- g-c-e- F-c-a- c---.. c-a-c- F---c- b-g-b- e---c- d-b-d- c-e-g- a-g-f- f---..";
        return new(138, 3, "B", new("1-----", "..*.*.", "o.x.i."),
            new("F F C7 C7", Trio),
            new(chords, Trio, Lead.Reed, first),
            new(chords, Players.All | Bells, Lead.Reed, second),
            new("Dm Dm A7 A7 Dm Gm A7 Dm F F C7 C7 Gm Bb C7 C7", Trio, Lead.Keys,
                "d---e- F-e-d- e---c- a---.. F---G- G-F-d- e-c-a- d---.. c---d- F---c- e-d-c- b---g- b-d-G- F-d-b- c-d-e- G-e-c-"),
            new(chords, Players.All, Lead.Flute, first),
            new(chords, Players.All | Second, Lead.Reed, second),
            new("Bb F C7 F Bb F C7 F", Players.All, Lead.Reed, "d-F-d- c-F-c- b-G-e- F---c- d-F-d- c-F-c- b-e-g- f-----"));
    }

    private static Piece Evening()
    {
        const string chords = "Dm Bb F C Gm Dm/F A7 Dm", tune = "a---d-e- F---d-F- A---G-F- G---e--- d---b-g- a---d--- e---c-a- d------.";
        return new(74, 4, "B", new("1---5---", "02132312", "i...x.i."),
            new("Dm BbM7", Quiet),
            new("Dm Bb F C Gm7 Dm Bb A7", Quiet, Lead.Vibes, "a---d-e- F---d--- c---a-c- e---c-.. d---b-d- a---f-.. b---d-b- a------."),
            new(chords, Trio, Lead.Flute, tune),
            new("F C/E Dm7 Am Bb F/A Gm7 A7", Players.All, Lead.Keys, "c---F--- e---c-.. d---F-d- e---c-.. d-c-b-d- c---a-.. b---a-g- a---c-e-"),
            new(chords, Players.All | Second, Lead.Flute, tune),
            new("Gm7 Dm/A A7 Dm", Quiet, Lead.Vibes, "d---b--- a---f--- a---c--- d-------"));
    }

    private static Piece Harbour()
    {
        const string chords = "C Am F G7 C F C/G+G7 C",
            first = "g-ce-c a-ce-- F-ec-a d--g-- g-ce-c a-cF-- e-cd-b c-----",
            second = "G-ec-e c-ea-- a-cF-A G--d-- g-ce-G A--F-- G-ed-b c--...";
        return new(62, 2, "", new("1--5--", ".12.21", "o.ix.i"),
            new("C F C G7", Trio),
            new(chords, Trio, Lead.Reed, first),
            new(chords, Players.All, Lead.Reed, second),
            new("Am Em F C Dm Am F G7", Trio, Lead.Flute, "e--c-a b--e-- a-cF-e e--c-- F-da-- c--e-- F-ec-a b--d--"),
            new("Am Em F C Dm G7 C C", Players.All, Lead.Flute, "e--c-a b--G-- A-Fc-F G--e-- F-da-d b-dF-d e-dc-- c--g--"),
            new(chords, Trio, Lead.Guitar, first),
            new(chords, Players.All | Second, Lead.Reed, second),
            new("F C/E Dm+G7 C", Trio, Lead.Reed, "a-cF-c g-ce-c F-dd-b c-----"));
    }

    private static Piece Meadow()
    {
        const string chords = "C Em7 F C/E Dm7 C/E Dm7+G7 C", tune = "c.de-G-. e.dbg-.. a.cF-c-. e---c-.. d.Fa-d-. e.dc-e-. F-d-d-b- c-----..";
        return new(100, 4, "", new("1..15.1.", "0.2.1.2.", "i.i.x.ii"),
            new("C Em7 F G7", Strings | Bass),
            new("C Em7 F C/E Dm7 C/E F G7", Trio, Lead.Marimba, "c.de-G-. e.dbg-.. a.cF-c-. e---c-.. d.Fa-d-. e.dc-g-. a-c-d-c- d-----.."),
            new(chords, Players.All, Lead.Marimba, tune),
            new("Am Em F C Am Em Dm7 G7", Trio, Lead.Flute, "c---e--- b---g-.. a-c-F-e- e---c-.. c-e-A-e- G---b-.. a-d-F-d- d-c-b-d-"),
            new(chords, Players.All | Bells, Lead.Guitar, tune),
            new(chords, Players.All | Second, Lead.Marimba, tune),
            new("F C/E G7 C", Trio, Lead.Marimba, "a-c-F-c- g-c-e-c- d-c-b-d- c-------"));
    }

    private static Piece Night() => new(92, 3, "B", new("1-----", "012321", "i...i."),
        new("Dm Dm Gm A7", Quiet),
        new("Dm Dm Gm Gm C7 C7 F F Bb Bb Gm Gm A7 A7 Dm A7", Quiet, Lead.Vibes,
            "a---d- F----- G---F- d----- e---F- G----- A----- F---c- d---F- b----- b---d- g----- a-c-e- G---e- F---d- e-----"),
        new("Dm Dm Gm Gm C7 C7 F F Bb Bb Gm Gm A7 A7 Dm Dm", Trio, Lead.Flute,
            "a---d- F---A- G---F- d---b- e---F- G---b- A---G- F----- d---F- B---A- G----- d----- e---G- c---e- d----- ......"),
        new("F F C7 C7 Gm Gm Dm Dm Bb Bb F F Gm Gm A7 A7", Players.All, Lead.Keys,
            "c---F- A---F- G---e- c----- b---d- G---d- F---d- a----- b-c-d- F---d- c---F- a----- b---a- g---b- a---c- e-----"),
        new("Dm Dm Gm Gm A7 A7 Dm Dm", Trio | Bells, Lead.Vibes, "a---d- F----- G---F- d----- e---c- a----- d----- d-----"));

    private static Piece Workshop()
    {
        const string chords = "F6 Dm7 Gm7 C7 F6 Dm7 Gm7+C7 F6", tune = "a-c-d-c- F-dc-a-. b-d-F-d- e-cb-g-. a-c-d-c- F-dc-a-. b-d-c-g- f-----..";
        const string bridge = "Bb Bbm6 F/A D7 Gm7 C7 F6 C7", bridgeTune = "d---F-d- d---F-G- A---F-c- a-c-F-.. G-F-d-b- e-d-c-b- a---c-.. g-a-b-..";
        return new(112, 4, "B", new("1.5.8.5.", "..*...*.", "i.xii.xi", Swing: 0.62),
            new("F6 Dm7 Gm7 C7", Bass | Strings | Drums),
            new(chords, Players.All, Lead.Marimba, tune),
            new(chords, Players.All | Second, Lead.Marimba, tune),
            new(bridge, Players.All, Lead.Keys, bridgeTune),
            new(chords, Players.All, Lead.Vibes, tune),
            new(bridge, Trio, Lead.Flute, bridgeTune),
            new(chords, Players.All | Bells, Lead.Marimba, tune),
            new("Bb Bbm6 F/A+C7 F6", Players.All, Lead.Marimba, "d-F-d-b- d-F-G-F- A-F-e-c- F-------"));
    }
}
