/*
 * Turns lines of text into calls on a pilot. Run takes the lines apart and hands each verb with
 * the rest of its line to Do, whose switch makes the call; ReadPixels and Number read the figures
 * in between. What a pilot answers goes out through the say delegate. The class keeps nothing from
 * one line to the next, since all progress lies in the pilot, so a caller may pass a whole script
 * at once or line by line.
 */
using System.Globalization;

namespace Player.Piloting;

/// <summary>Lets a pilot do what lines of text say.</summary>
/// <param name="pilot">The one who does it.</param>
/// <param name="say">Gets what the lines print.</param>
public sealed class Script(Pilot pilot, Action<string> say)
{
    /// <summary>
    /// It must stay a constant, because the help of the program, itself a constant, has it built
    /// in. The verbs here are kept in step with the switch in Do by hand.
    /// </summary>
    public const string Help =
        """
        A script has a verb on each line; lines that begin with # are left out. Pixels count from the upper left.

          click <thing>, click <x> <y>       hover <thing>, hover <x> <y>
          drag <x> <y> <x> <y>               drag <thing> to <thing or x y>
          wheel <steps>                      type <text>          press <key>, such as Escape or Control+A
          through                            clicks through a level-up, received rewards or the welcome
          sees <thing>                       sees-no <thing>      read <thing>
          describe                           map                  look <thing on the map>      shot <file>
          play <seconds>                     hurry <minutes>      skip <hours>
          restart [hours away]               close, open          cut, mend (the link)         agree
          minimise <minutes>                 puts the window aside

        A thing is a text that it shows, a term, or a name as "describe" prints it. "A > B" is the B that belongs to A, "B#2"
        the second B. On the map: @Merribrook, @BusStop, @1005, @617,790 (the ground), "@Merribrook > B" (what hangs over it).
        """;

    public void Run(string lines)
    {
        // Trimming also takes the \r of Windows line ends, and empty lines drop out before the
        // loop sees them.
        foreach (var line in lines.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            if (line.StartsWith('#')) continue;
            // Splits at the first space only, so that texts keep theirs: "type two words" gives
            // the verb "type" and the rest "two words". A lone verb such as "close" gets an empty
            // rest.
            var words = line.Split(' ', 2, StringSplitOptions.TrimEntries);
            // A line that can't be read is named in the message. What the pilot throws for other
            // reasons, such as a PilotException, passes unchanged. Either way the lines after it
            // don't run.
            try { Do(words[0], words is [_, var rest] ? rest : ""); }
            catch (FormatException e) { throw new FormatException($"\"{line}\": {e.Message}"); }
        }
    }

    /// <summary>
    /// The decimal point is a point whatever the machine's language. An empty text throws a
    /// FormatException, so "play" without a number ends there.
    /// </summary>
    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    /// <summary>None unless the text is nothing but pairs of numbers.</summary>
    private static Vector2[]? ReadPixels(string text)
    {
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var arePairs = words.Length > 0 && words.Length % 2 == 0
            && Array.TrueForAll(words, word => float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out _));
        // "640 360" becomes one point and "1 2 3 4" two, while "1 2 3" and "Send" give null and
        // are then taken for names.
        return arePairs ? [.. words.Chunk(2).Select(pair => new Vector2(Number(pair[0]), Number(pair[1])))] : null;
    }

    private void Do(string verb, string rest)
    {
        switch (verb)
        {
            // The pattern wants exactly one point and must stand before the plain case, which
            // takes everything else as the name of a thing. Null fits no list pattern, so names
            // fall through.
            case "click" when ReadPixels(rest) is [var pixel]: pilot.Click(pixel); break;
            case "click": pilot.Click(rest); break;
            case "hover" when ReadPixels(rest) is [var pixel]: pilot.Hover(pixel); break;
            case "hover": pilot.Hover(rest); break;
            case "drag": Drag(rest); break;
            case "wheel": pilot.Wheel(Number(rest)); break;
            case "type": pilot.Type(rest); break;
            case "press": pilot.Press(rest); break;
            case "sees": pilot.Sees(rest); break;
            case "sees-no": pilot.SeesNo(rest); break;
            case "read": say(pilot.Read(rest)); break;
            case "describe": say(pilot.Describe()); break;
            case "map": say(pilot.DescribeMap()); break;
            case "look": pilot.LookAt(rest); break;
            case "shot": pilot.Shot(rest); break;
            case "play": pilot.Play(Number(rest)); break;
            case "hurry": pilot.Hurry(TimeSpan.FromMinutes(Number(rest))); break;
            case "skip": pilot.Skip(TimeSpan.FromHours(Number(rest))); break;
            case "minimise": pilot.Minimise(TimeSpan.FromMinutes(Number(rest))); break;
            // The only verb whose number may be missing: then no time goes by between closing and
            // opening.
            case "restart": pilot.Restart(TimeSpan.FromHours(rest.Length == 0 ? 0 : Number(rest))); break;
            case "through": pilot.ClickThrough(); break;
            case "close": pilot.Close(); break;
            case "open": pilot.Open(); break;
            case "cut": pilot.CutLink(); break;
            case "mend": pilot.MendLink(); break;
            case "agree": pilot.Agree(); break;
            default: throw new FormatException("there is no such verb");
        }
    }

    private void Drag(string words)
    {
        // With two or more points the first is the start and the others are the way: "10 10 200 10
        // 200 90" goes from (10, 10) over (200, 10) to (200, 90). A single point falls through and
        // fails for want of " to ". After " to " a point may stand, but before it only a name. The
        // ground is dragged only if both ends bear the map mark.
        if (ReadPixels(words) is [var first, _, ..] pixels) pilot.Drag(first, pixels[1..]);
        else if (words.Split(" to ", 2) is not [var from, var to]) throw new FormatException("a drag needs a start and an end");
        else if (ReadPixels(to) is [var end]) pilot.Drag(from, end);
        else if (from.StartsWith(Pilot.MapMark) && to.StartsWith(Pilot.MapMark)) pilot.DragGround(pilot.FindPlace(from), pilot.FindPlace(to));
        else pilot.Drag(from, to);
    }
}
