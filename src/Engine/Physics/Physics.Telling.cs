namespace Engine;

/// <summary>Tells every component on both objects of a contact.</summary>
public sealed partial class Physics
{
    readonly List<Contact> ended = [];
    readonly List<Contact> began = [];
    readonly List<Contact> stay = [];
    readonly Stack<Contact> spare = [];

    Contact Join(Collider probe, Collider other)
    {
        var contact = spare.TryPop(out var used) ? used : new();
        contact.Probe = probe;
        contact.Other = other;
        contact.IsNew = true;
        contact.ProbeHeard = false;
        contact.OtherHeard = false;
        return contact;
    }

    void TellAll()
    {
        ended.Sort(Contact.ByNearness);
        foreach (var contact in ended)
        {
            if (contact.ProbeHeard)
                Tell(contact.Probe, contact.Other, static (part, other) => part.ContactEnded(other));
            if (contact.OtherHeard)
                Tell(contact.Other, contact.Probe, static (part, other) => part.ContactEnded(other));
            spare.Push(contact);
        }
        ended.Clear();

        // whoever is switched off by one of these handlers hears no more
        began.Sort(Contact.ByNearness);
        foreach (var contact in began)
        {
            if (!contact.IsOn)
                continue;
            contact.IsNew = false;
            contact.ProbeHeard = true;
            Tell(contact.Probe, contact.Other, static (part, other) => part.ContactBegan(other));
            if (!contact.IsOn)
                continue;
            contact.OtherHeard = true;
            Tell(contact.Other, contact.Probe, static (part, other) => part.ContactBegan(other));
        }
        began.Clear();

        foreach (var contact in stay)
        {
            if (contact.IsOn)
                Tell(contact.Probe, contact.Other, static (part, other) => part.ContactStays(other));
            if (contact.IsOn)
                Tell(contact.Other, contact.Probe, static (part, other) => part.ContactStays(other));
        }
        stay.Clear();
    }

    void Tell(Collider to, Collider other, Action<Component, Collider> call)
    {
        var parts = to.Node.Parts;
        for (var i = 0; i < parts.Count;)
        {
            var part = parts[i];
            if (!part.Dead)
                try
                {
                    call(part, other);
                }
                catch (Exception e)
                {
                    world.Log.Error($"{to.Node} {part.GetType().Name}: {e}");
                }
            // one that takes itself off makes room for the next
            if (i < parts.Count && parts[i] == part)
                i++;
        }
    }
}
