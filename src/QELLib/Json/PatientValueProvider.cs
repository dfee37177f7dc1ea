using System.Reflection;
using Newtonsoft.Json.Serialization;

namespace QELLib.Json;

/// <summary>
/// Reaches a member by reflection until the member turns out to be busy, and only then through code made for it.
/// Making that code takes longer than reading most members of a configuration, which are read once.
/// </summary>
internal sealed class PatientValueProvider(MemberInfo member, Func<MemberInfo, IValueProvider> makeFast) : IValueProvider
{
    private const int BusyFrom = 50;

    private IValueProvider _provider = new ReflectionValueProvider(member);
    private int _uses;

    public object? GetValue(object target) => GetProvider().GetValue(target);
    public void SetValue(object target, object? value) => GetProvider().SetValue(target, value);

    private IValueProvider GetProvider()
    {
        // Two threads may both make it, which costs time but does no harm.
        if (_uses < BusyFrom && ++_uses == BusyFrom) _provider = makeFast(member);
        return _provider;
    }
}
