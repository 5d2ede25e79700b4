namespace Engine;

/// <summary>What the game asks of chance beside <see cref="Random.Next(int, int)"/>, which never gives its upper end.</summary>
public static class Chance
{
    extension(Random random)
    {
        /// <summary>A whole number, both ends included.</summary>
        public int Range(int from, int to) => (int)random.NextInt64(from, to + 1L);

        public float Range(float from, float to) => float.Lerp(from, to, random.NextSingle());

        /// <summary>One of these, the likelier the more it weighs; the first when nothing weighs anything.</summary>
        public T Pick<T>(IReadOnlyList<T> from, Func<T, float> weight)
        {
            var rest = random.NextSingle() * from.Sum(weight);
            foreach (var item in from)
            {
                rest -= weight(item);
                if (rest <= 0)
                    return item;
            }
            return from[0];
        }

        /// <summary>A point at most one unit from the origin, everywhere equally likely.</summary>
        public Vector3 InSphere()
        {
            while (true)
                if (new Vector3(random.Range(-1f, 1f), random.Range(-1f, 1f), random.Range(-1f, 1f)) is var point && point.Length() <= 1)
                    return point;
        }
    }
}
