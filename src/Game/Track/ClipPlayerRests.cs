/*
 * Run enables the player and then plays without naming a clip; Rest undoes this in the opposite
 * order.
 */
namespace Laneway;

/// <summary>What lies parked need not move.</summary>
static class ClipPlayerRests
{
    extension(ClipPlayer player)
    {
        public void Run()
        {
            player.Enabled = true;
            player.Play();
        }

        public void Rest()
        {
            player.Stop();
            player.Enabled = false;
        }
    }
}
