/*
 * Checks CopyPropertiesFrom on two classes whose same-named properties differ in type and setter,
 * so one assertion shows which values cross over.
 */
namespace QELLib.Tests.Helpers;

public class CopyPropertiesTests
{
    private class Source
    {
        public string Name { get; set; } = "new";
        public int Count { get; set; } = 5;
        public int ReadOnly { get; set; } = 5;
        public int Hidden { get; set; } = 5;
        public string Extra { get; set; } = "x";
        public int this[int index] => index;
    }

    private class Target
    {
        public object Name { get; set; } = "old";
        /// <summary>
        /// The source's int does not fit a string, so "none" stays.
        /// </summary>
        public string Count { get; set; } = "none";
        public int ReadOnly => 1;
        /// <summary>
        /// The private setter keeps this property out of the copy.
        /// </summary>
        public int Hidden { get; private set; } = 1;
    }

    [Test]
    public void TakesWhatFits()
    {
        var target = new Target();

        target.CopyPropertiesFrom(new Source());

        Assert.That((target.Name, target.Count, target.ReadOnly, target.Hidden), Is.EqualTo(((object)"new", "none", 1, 1)));
    }
}
