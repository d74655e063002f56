# Runs the README's program against the fake sensor: zervlan_example.sh <fake sensor> <program>
set -eu
port=$((20000 + $$ % 12000))
"$1" --port $port --target 10,-40 30,0 100,40 &
trap 'kill $!' EXIT
printed=$("$2" 127.0.0.2 $port)
echo "$printed"
[ "$printed" = "\
 10.0 m   0.0 m/s  -40 degrees
 30.0 m   0.0 m/s    0 degrees
100.0 m   0.0 m/s   40 degrees" ]
