using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine.Desktop;

/// <summary>Compiles code beside the game: whatever happens for the first time in a run would cost the player a picture.</summary>
static class Compiling
{
    const BindingFlags All =
        BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static | BindingFlags.Instance | BindingFlags.DeclaredOnly;

    public static Task Begin(Action rehearse, params Assembly[] parts) =>
        Task.Run(() =>
        {
            rehearse();
            foreach (var type in parts.SelectMany(static part => part.GetTypes()))
                foreach (var method in type.GetMembers(All).OfType<MethodBase>())
                    if (!type.ContainsGenericParameters && !method.ContainsGenericParameters && method.GetMethodBody() is not null)
                        Compile(method.MethodHandle);
        });

    static void Compile(RuntimeMethodHandle method)
    {
        // a virtual method is left out until somebody has asked where it is
        method.GetFunctionPointer();
        RuntimeHelpers.PrepareMethod(method);
    }
}
