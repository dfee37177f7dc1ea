/*
 * Pins down the JSON format and the reading rules of the JSON class, which works with
 * Newtonsoft.Json. The nested public classes are sample data, each aimed at one group of rules:
 * member order and attributes, values made by constructors, type names, and engine structs. Tests
 * write a sample and compare the exact text, read text back into a sample, or expect a certain
 * exception. The assembly name inside the "$type" texts and the nested class names are part of the
 * expected data, so renaming a sample class breaks those strings.
 */
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;
using Newtonsoft.Json.Linq;

namespace QELLib.Tests.Json;

public class JSONTests
{
    public enum Colour { Red, Green }

    /// <summary>
    /// Being abstract, it can only be read when the text names a concrete kind, which the "abstract
    /// kind" case relies on.
    /// </summary>
    public abstract class Animal { public string Name = "?"; }
    public class Dog : Animal { public int Tricks; }
    public class Puppy : Dog;

    public class Record
    {
        public int Whole = 5;
        public string? Text;
        public float Fraction = 2;
        public Colour Plain = Colour.Green;
        /// <summary>
        /// The converter on the field makes this one a name, while Plain with the same value is
        /// written as the number 1.
        /// </summary>
        [JsonConverter(typeof(StringEnumConverter))] public Colour Named = Colour.Green;
        public int Twice => Whole * 2;
        [JsonIgnore] public int Hidden = 1;
        [NonSerialized] public int Forgotten = 1;
    }

    /// <summary>
    /// The initial values matter: they show which members are added to, which are replaced and
    /// which are reused when JSON is read over them.
    /// </summary>
    public class Defaults
    {
        public List<int> Items = [1, 2];
        public int[] Fixed = [1, 2];
        public Dictionary<Colour, int> ByColour = new() { [Colour.Red] = 1 };
        public Record Inner = new() { Whole = 9 };
        public Timestamp? Until;
    }

    public class Kennel
    {
        /// <summary>
        /// Auto writes "$type" only when the value's class differs from the declared one.
        /// </summary>
        [JsonProperty(TypeNameHandling = TypeNameHandling.Auto)] public Animal? Guest;
        [JsonProperty(TypeNameHandling = TypeNameHandling.Auto)] public Dog? Dog;
        [JsonProperty(TypeNameHandling = TypeNameHandling.Auto)] public object? Anything;
    }

    public class Scene
    {
        public Vector3 At;
        public Vector2? Size;
        public Quaternion Turn;
        public Bounds Box;
        [JsonConverter(typeof(HtmlColorConverter))] public Color Colour;
    }

    [Test]
    public void WritesFieldsThenPropertiesAsDeclared() =>
        Assert.That(JSON.To(new Record()), Is.EqualTo("""{"Whole":5,"Text":null,"Fraction":2.0,"Plain":1,"Named":"Green","Twice":10}"""));

    [Test]
    public void PrettyTextIsTheSameOnEveryMachine()
    {
        // Line ends are "\n" on each platform, with one more at the end of the text, even for an
        // empty object.
        Assert.That(JSON.ToPretty(new object()), Is.EqualTo("{}\n"));
        Assert.That(JSON.ToPretty(new { A = 1 }), Is.EqualTo("{\n  \"A\": 1\n}\n"));
    }

    [Test]
    public void FillsWhatTheConstructorMade()
    {
        // Names match regardless of case, and "Unknown" is skipped. The list is appended to,
        // giving 1, 2, 3, while the array is replaced. Key "0" is the number of Red, so its 1
        // becomes 7. Inner is filled in place, so Whole keeps 9.
        var read = JSON.From<Defaults>("""{"items":[3],"Fixed":[3],"ByColour":{"green":2,"0":7},"Inner":{"Text":"x"},"Unknown":{"a":[1]}}""")!;

        Assert.That(read.Items, Is.EqualTo((int[])[1, 2, 3]));
        Assert.That(read.Fixed, Is.EqualTo((int[])[3]));
        Assert.That(read.ByColour, Is.EquivalentTo(new Dictionary<Colour, int> { [Colour.Red] = 7, [Colour.Green] = 2 }));
        Assert.That((read.Inner.Whole, read.Inner.Text), Is.EqualTo((9, "x")));
    }

    [Test]
    public void OnlyAKindOtherThanDeclaredIsNamed()
    {
        var text = JSON.To(new Kennel { Guest = new Dog { Tricks = 3 }, Dog = new Dog(), Anything = new Puppy() });

        Assert.That(text, Does.StartWith("""{"Guest":{"$type":"QELLib.Tests.Json.JSONTests+Dog, Simulation","Tricks":3,"""));
        // A Dog in a member declared as Dog carries no type name.
        Assert.That(text, Does.Contain(""","Dog":{"Tricks":0,"""));
        var read = JSON.From<Kennel>(text)!;
        Assert.That(read.Guest, Is.InstanceOf<Dog>().And.Matches<Dog>(dog => dog.Tricks == 3));
        Assert.That(read.Anything, Is.InstanceOf<Puppy>());
    }

    /// <summary>
    /// Cases without a type are read as Kennel. Each must end in a JsonException, whether the type
    /// name is not accepted, the class cannot be created or the value does not fit.
    /// </summary>
    [TestCase("""{"Anything":{"$type":"System.IO.FileInfo, System.Private.CoreLib","FileName":"x"}}""", TestName = "a type of the platform")]
    [TestCase("""{"Anything":{"$type":"QELLib.Tests.Json.JSONTests+Record, Simulation"}}""", TestName = "a type of ours that nobody listed")]
    [TestCase("""{"Dog":{"$type":"Nothing, Simulation"}}""", TestName = "an unknown name")]
    [TestCase("""{"Guest":{}}""", TestName = "an abstract kind")]
    [TestCase("""{"Whole":null}""", typeof(Record), TestName = "null for a number")]
    [TestCase("""{"Whole":"many"}""", typeof(Record), TestName = "letters for a number")]
    [TestCase("""{"At":{"x":null}}""", typeof(Scene), TestName = "null for a coordinate")]
    [TestCase("""{"At":null}""", typeof(Scene), TestName = "null for a vector")]
    public void RefusesWhatDoesNotFit(string json, Type? type = null)
    {
        // The type is known only at run time, so the generic method is closed by reflection.
        // Invoke wraps what the method throws, which is why the assertion looks at the inner
        // exception.
        var read = typeof(JSON).GetMethod(nameof(JSON.From), [typeof(string)])!.MakeGenericMethod(type ?? typeof(Kennel));

        Assert.That(() => read.Invoke(null, [json]), Throws.InnerException.InstanceOf<JsonException>());
    }

    [TestCase(64, true)]
    [TestCase(65, false)]
    public void ReadsNoDeeperThan64Levels(int levels, bool works)
    {
        // Builds nested empty arrays: 64 levels are still read, and one more throws.
        var json = new string('[', levels) + new string(']', levels);

        if (works) Assert.That(JSON.From<JToken>(json), Is.Not.Null);
        else Assert.Throws<JsonReaderException>(() => JSON.From<JToken>(json));
    }

    [Test]
    public void TextThatLooksLikeADateStaysAsItIs()
    {
        // Json.NET turns such text into a date by default, and its exact spelling could then
        // change. Going through a JObject checks both the parsing of the text and the conversion
        // of the tree.
        var tree = JSON.From<JObject>("""{"Text":"2024-03-05T14:30:05Z"}""")!;

        Assert.That(JSON.From<Record>(tree)!.Text, Is.EqualTo("2024-03-05T14:30:05Z"));
    }

    [Test]
    public void EngineValuesAreSmallObjects()
    {
        // Alpha is 0.25 here but is not written: the colour becomes "#FF8000", with 0.5 as 80. The
        // round trip therefore compares texts, not scenes.
        var scene = new Scene { At = new(1, 2.5f, 0), Turn = new(0, 0, 0, 1), Box = new(new(1, 1, 1), new(2, 4, 6)), Colour = new(1, 0.5f, 0, 0.25f) };

        var text = JSON.To(scene);

        Assert.That(text, Is.EqualTo(
            """{"At":{"x":1.0,"y":2.5,"z":0.0},"Size":null,"Turn":{"x":0.0,"y":0.0,"z":0.0,"w":1.0}"""
            + ""","Box":{"center":{"x":1.0,"y":1.0,"z":1.0},"size":{"x":2.0,"y":4.0,"z":6.0}},"Colour":"#FF8000"}"""));
        Assert.That(JSON.To(JSON.From<Scene>(text)), Is.EqualTo(text));
    }

    /// <summary>
    /// Six digits mean full alpha, eight include it. Text that is no colour gives zero in each
    /// channel instead of an exception.
    /// </summary>
    [TestCase("#00FF00", "#00FF00FF")]
    [TestCase("#FF000080", "#FF000080")]
    [TestCase("not a colour", "#00000000")]
    public void ReadsColours(string text, string expected) =>
        Assert.That(JSON.From<Scene>($$"""{"Colour":"{{text}}"}""")!.Colour.ToString(), Is.EqualTo(expected));

    [Test]
    public void ColourMustBeAText() => Assert.Throws<InvalidCastException>(() => JSON.From<Scene>("""{"Colour":5}"""));

    [Test]
    public void BytesCarryAMarkOnlyInStreams()
    {
        var stream = JSON.ToStream("é");

        // é takes two bytes in UTF-8, so with its quotes the text has four. The stream puts the
        // three-byte mark in front, which makes seven.
        Assert.That(JSON.ToByteArray("é"), Is.EqualTo((byte[])[0x22, 0xC3, 0xA9, 0x22]));
        Assert.That(stream.ToArray(), Is.EqualTo((byte[])[0xEF, 0xBB, 0xBF, 0x22, 0xC3, 0xA9, 0x22]));
        // The stream is left at its end, so a caller that wants to read from it must rewind first.
        Assert.That(stream.Position, Is.EqualTo(7));
        Assert.That(JSON.From<string>(stream.ToArray(), 0, 7), Is.EqualTo("é"));
        // The byte order mark selects the encoding: two bytes of mark and three characters of two
        // bytes make 8. Single quotes are accepted too.
        Assert.That(JSON.From<string>(Encoding.Unicode.GetPreamble().Concat(Encoding.Unicode.GetBytes("'é'")).ToArray(), 0, 8), Is.EqualTo("é"));
    }

    [Test]
    public void ReadsTheFirstValueOnly() => Assert.That(JSON.From<int>("5 and more"), Is.EqualTo(5));

    [Test]
    public void PopulateKeepsWhatIsNotNamed()
    {
        var record = new Record { Text = "old", Whole = 1 };

        JSON.Populate("""{"Whole":2}""", record);

        Assert.That((record.Whole, record.Text), Is.EqualTo((2, "old")));
    }
}
