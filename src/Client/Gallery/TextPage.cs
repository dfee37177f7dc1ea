/*
 * Shows how text is drawn: on the left one sentence in twelve languages, on the right samples of
 * styles, tags, cutting, a gradient and input fields. The sentences are fixed in Scripts and do
 * not follow the chosen language. Each is written twice, on a key and as body text, so that both
 * ways can be compared.
 */
using Client.Widgets;
using Engine.Interface;

namespace Client.Gallery;

/// <summary>Text in many scripts and in every style.</summary>
internal static class TextPage
{
    /// <summary>
    /// Arabic and Hebrew run from right to left but hold numbers that run the other way; Thai,
    /// Japanese and Chinese have no spaces between words where a line could break.
    /// </summary>
    private static readonly (string Language, string Text)[] Scripts =
    [
        ("English", "Fresh milk waits at Green Farm."),
        ("German", "Frische Milch wartet auf dem Grünhof."),
        ("Turkish", "Yeşil Çiftlik'te taze süt bekliyor."),
        ("Greek", "Φρέσκο γάλα περιμένει στο αγρόκτημα."),
        ("Russian", "Свежее молоко ждёт на Зелёной ферме."),
        ("Japanese", "緑の農場で新鮮な牛乳が待っています。"),
        ("Chinese", "新鲜的牛奶在绿色农场等着你。"),
        ("Korean", "신선한 우유가 초록 농장에서 기다려요."),
        ("Thai", "นมสดรออยู่ที่ฟาร์มสีเขียว"),
        ("Arabic", "الحليب الطازج ينتظر في المزرعة (12)."),
        ("Hebrew", "חלב טרי מחכה בחווה הירוקה, 12,500."),
        ("Hindi", "ताज़ा दूध हरे खेत में इंतज़ार कर रहा है।"),
    ];

    public static void Build(Spot page)
    {
        var paper = Part.Plate(page, "dialog").Filling(24, 24, 10, 24);
        var left = Part.Column(paper, "scripts", 12).At(Alignment.UpperLeft, 34, 30, 1130, 860);
        foreach (var (language, text) in Scripts)
        {
            var row = Part.Row(left, language, 16).Sized(1130, 48);
            // The minimum width keeps a long sentence from squeezing the caption, so the keys
            // start at the same place in each row.
            TextStyle.Caption.Write(row, language).Sized(110, 30).Object.Add<LayoutElement>().MinWidth = 110;
            Key.Create(row, Tone.Blue, text).Sized(520, 46);
            // Takes what is left of the row: 1130 - 110 - 520 - 2 * 16 = 468 units.
            TextStyle.Body.WriteLines(row, text).Stretching();
        }

        var right = Part.Column(paper, "styles", 10).At(Alignment.UpperRight, 34, 30, 600, 860);
        TextStyle.Heading.Write(right, "Heading <size=70%>smaller</size> <color=#F04E3E>red</color>");
        TextStyle.CardName.Write(right, "Price <sprite=1>12,500 <sprite=0>240 <sprite=4>02:14");
        TextStyle.Body.Write(right, "<b>bold</b>, <i>slanted</i>, <u>underlined</u>, <s>struck</s>, <mspace=0.8em>0123</mspace>");
        var name = TextStyle.Body.Write(right, "A player's <size=300%>name</size> acts as no tag");
        // Turned off for this label alone, so its size tag is shown as plain characters, as a name
        // typed by a player should be.
        name.ReadsTags = false;
        TextStyle.Body.WriteLines(right,
            "A sentence that is longer than its column is broken into lines that stand twenty-five units apart, and each is easy to read.").Sized(600, 80);
        var cut = TextStyle.Body.Write(right, "One that may not be broken ends with three dots when it has no room left at all");
        cut.ForPlayerText();
        var shine = TextStyle.DialogTitle.Write(right, "Golden company");
        shine.Gradient = new(new Color32(0xFF, 0xF4, 0xB8), new Color32(0xFF, 0xBE, 0x2E));
        Field.Create(right, "Write here").Text = "Blue Harbour Lines";
        Field.Create(right, "Several lines", isMultiline: true).Sized(600, 120);
    }
}
