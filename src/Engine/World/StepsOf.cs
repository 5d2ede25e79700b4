using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>Which steps and turns of its life a type of component has overridden.</summary>
static class StepsOf
{
    static readonly ConcurrentDictionary<Type, StepKinds> known = [];

    public static StepKinds Type(Type type) => known.TryGetValue(type, out var kinds) ? kinds : known[type] = Look(type);

    static StepKinds Look(Type type) =>
        (Has(type, nameof(Component.FirstStep)) ? StepKinds.First : 0)
        | (Has(type, nameof(Component.Step)) ? StepKinds.Frame : 0)
        | (Has(type, nameof(Component.LateStep)) ? StepKinds.Late : 0)
        | (Has(type, nameof(Component.Wake)) ? StepKinds.Wake : 0)
        | (Has(type, nameof(Component.TurnedOn)) ? StepKinds.TurnedOn : 0)
        | (Has(type, nameof(Component.TurnedOff)) ? StepKinds.TurnedOff : 0);

    static bool Has(Type type, string step) =>
        type.GetMethod(step, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public, [])!.DeclaringType != typeof(Component);
}
