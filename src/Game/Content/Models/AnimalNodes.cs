using Art;

namespace Laneway;

/// <summary>Animals that move. They look towards +z, as all figures do.</summary>
public static class AnimalNodes
{
    const float PetSize = .5f;

    public static void AddTo(Catalog catalog) => catalog.Add("Animals/Dog", static () => Pet("Dog"));

    /// <summary>Small beside a runner; those on the tracks are as large as what one jumps over.</summary>
    static Node Pet(string name)
    {
        var pet = Build(name);
        pet.LocalScale = new(PetSize);
        return pet;
    }

    /// <summary>Dog, Goat, Lamb and Cat play "run" and "idle", the Crocodile also "snap", which moves only its neck.</summary>
    public static Node Build(string name)
    {
        var animal = AnimalSkeleton.Build(Contents.Catalog.Model("Models/Animals/" + name)!, name);
        var player = animal.Get<ClipPlayer>()!;
        var clips = name == "Crocodile" ? "Clips/crocodile/" : "Clips/animals/";
        player.Add("idle", Contents.Catalog.Clip(clips + "idle")!);
        player.Add("run", Contents.Catalog.Clip(clips + "run")!);
        if (name == "Crocodile")
            player.Add("snap", Contents.Catalog.Clip(clips + "snap")!, layer: 2, only: AnimalSkeleton.PathTo(AnimalBone.Neck));
        return animal;
    }

    /// <summary>An animal that looks at the runner.</summary>
    public static Node Coming(string name)
    {
        var animal = Build(name);
        animal.LocalRotation = Angles.ToQuaternion(new(0, 180, 0));
        return new(name) { animal };
    }
}
