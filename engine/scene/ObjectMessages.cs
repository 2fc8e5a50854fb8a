using System.Reflection;

namespace Engine;

/// <summary>Calls methods of scene objects by name, for the platform's callbacks and the events of clips.</summary>
public sealed class ObjectMessages
{
    readonly RunningGame game;

    internal ObjectMessages(RunningGame game) => this.game = game;

    /// <summary>Delivered on the main thread, from whichever thread it was sent. Without a receiver it is reported, not thrown.</summary>
    public void Send(string objectName, string method, string? text = null) => game.MainThread.Post(() => Deliver(objectName, method, text));

    /// <summary>The same within this call, for a sender on the main thread.</summary>
    public void Deliver(string objectName, string method, string? text = null)
    {
        if (game.Scenes.Find(objectName) is not { } receiver) game.Journal.Error($"Nobody is called \"{objectName}\" to hear {method}.");
        else if (!Call(receiver, method, text)) game.Journal.Error($"\"{objectName}\" has no method {method} to call.");
    }

    /// <summary>Calls the method on every component of the object that has it; false when none has.</summary>
    public bool Call(SceneObject receiver, string method, object? argument = null)
    {
        var heard = false;
        foreach (var component in receiver.Components.ToArray())
        {
            if (component.Destroyed || Find(component.GetType(), method) is not { } found) continue;
            heard = true;
            try
            {
                found.Invoke(component, found.GetParameters().Length == 0 ? [] : [argument]);
            }
            catch (Exception error)
            {
                game.Journal.Exception(error is TargetInvocationException ? error.InnerException! : error);
            }
        }

        return heard;
    }

    static MethodInfo? Find(Type? type, string name)
    {
        const BindingFlags Any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        for (; type != null && type != typeof(Component); type = type.BaseType)
        {
            if (type.GetMethods(Any).FirstOrDefault(method => method.Name == name && method.GetParameters().Length <= 1) is { } found) return found;
        }

        return null;
    }
}
