using System.Globalization;

namespace Simulation.Localization;

/// <summary>The two leading digits of a number of five or more digits, and where they stand among the units of ten thousand.</summary>
internal readonly struct AsianNumberParts
{
    private readonly long _factorValueA, _factorValueB, _mod, _remainsActual, _remains2;
    private readonly int _factorR;

    public AsianNumberParts(long value, int factor)
    {
        FlatFactor = factor % 4;
        TargetFactor = factor - FlatFactor;
        TargetFactorB = TargetFactor - 4;
        _factorValueA = PowerOfTen(factor);
        _factorValueB = PowerOfTen(factor - 1);

        _mod = value % _factorValueB;
        _remains2 = value / _factorValueB;
        var second = value % _factorValueA - _mod;
        SecondDigit = second / _factorValueB;
        _remainsActual = value - second;
        LeadingDigit = _remainsActual / _factorValueA;

        _factorR = MathHelpers.CountFactor(second, 10);
        FlatFactorR = _factorR % 4;
        TargetFactorR = _factorR - FlatFactorR;
        Test = FlatFactor == 0 ? 0 : _remains2 * PowerOfTen(FlatFactor - 1);
        Test2 = SecondDigit * PowerOfTen(FlatFactorR);
    }

    /// <summary>The unit below ten thousand in which the number leads: 2 for hundreds of a large unit.</summary>
    public int FlatFactor { get; }

    /// <summary>The large unit in which the number leads: 4, 8 or 12.</summary>
    public int TargetFactor { get; }

    /// <summary>The large unit below that one.</summary>
    public int TargetFactorB { get; }

    /// <summary>The same two for the second digit.</summary>
    public int FlatFactorR { get; }
    public int TargetFactorR { get; }

    public long LeadingDigit { get; }
    public long SecondDigit { get; }

    /// <summary>Both digits, counted in the leading large unit.</summary>
    public long Test { get; }

    /// <summary>The second digit, counted in its own large unit.</summary>
    public long Test2 { get; }

    public (string Name, string Value)[] ToTable() =>
    [
        Row("flatFactor", FlatFactor), Row("targetFactor", TargetFactor), Row("targetPrevFactor", TargetFactor - 1), Row("targetFactorB", TargetFactorB),
        Row("factorValueA", _factorValueA), Row("factorValueB", _factorValueB), Row("mod", _mod), Row("valueRemain", SecondDigit), Row("remainsActual", _remainsActual),
        Row("factorR", _factorR), Row("flatFactorR", FlatFactorR), Row("targetFactorR", TargetFactorR), Row("remains2", _remains2), Row("test", Test), Row("test2", Test2),
    ];

    private static (string Name, string Value) Row(string name, long value) => (name, value.ToString(CultureInfo.InvariantCulture));

    private static long PowerOfTen(int exponent)
    {
        var power = 1L;
        for (; exponent > 0; exponent--) power *= 10;
        return power;
    }
}
