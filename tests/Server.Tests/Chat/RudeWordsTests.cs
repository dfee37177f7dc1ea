/*
 * Checks that rude words are found despite accents, dots, digits and wide or narrow letters, while
 * harmless words that merely contain one pass.
 */
using Server.Rules;

namespace Server.Tests.Chat;

public sealed class RudeWordsTests
{
    /// <summary>
    /// True stands for harmless, as with "Scunthorpe".
    /// </summary>
    [TestCase("Heavy traffic keeps the class a bit cheaper", true)]
    [TestCase("Trafficking in grapes from Scunthorpe", true)]
    [TestCase("Der Marsch zum Kanal dauert 455 Tage", true)]
    [TestCase("はかどるパチンコ屋", true)]
    [TestCase("FÜCKING Freight", false)]
    [TestCase("f.u.c.k", false)]
    [TestCase("ｓｈ１ｔ", false)]
    [TestCase("So eine Scheiße", false)]
    [TestCase("おまえなんか死ねよ", false)]
    [TestCase("このﾊﾞｶﾔﾛｳめ", false)]
    public void OnlyRudeWordsAreFound(string text, bool isHarmless) => Assert.That(RudeWords.AreMissingIn(text), Is.EqualTo(isHarmless));
}
